import { TopNavBar } from 'attendee-common';
import { KeyboardAvoidingView, SafeAreaView, ScrollView } from 'pellucine';
import type { ReactNode } from 'react';
import { Platform, View } from 'react-native';
import { TICKETS_BACKGROUND } from '../screenFrame/ticketsBackground';

/** Kept free at both sides of the page. */
export const PAGE_MARGIN = 15;

interface Props {
  /** Without it the page has no top bar. */
  onBack?: () => void;
  /** Renders what stands at the right end of the bar. */
  renderAction?: () => ReactNode;
  children: ReactNode;
}

/** The whole screen, which scrolls together with its top bar. */
export const RefundPage = ({ onBack, renderAction, children }: Props) => (
  <SafeAreaView flex={1} bg={TICKETS_BACKGROUND} edges={['top', 'right', 'bottom', 'left']}>
    {/* iOS makes room inside the scroll view. */}
    <KeyboardAvoidingView flex={1} behavior="height" enabled={Platform.OS !== 'ios'}>
      <ScrollView
        height="$full"
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: PAGE_MARGIN, paddingBottom: PAGE_MARGIN }}
      >
        {onBack && (
          <View style={{ marginHorizontal: -PAGE_MARGIN }}>
            <TopNavBar overrideBackButtonBehavior={onBack} rightContent={renderAction && [renderAction]} />
          </View>
        )}
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  </SafeAreaView>
);
