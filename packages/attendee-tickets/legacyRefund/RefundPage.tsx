import { TopNavBar } from 'attendee-common';
import { SafeAreaView, ScrollView, useKeyboardPadding } from 'pellucine';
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
export function RefundPage({ onBack, renderAction, children }: Props) {
  const keyboardPadding = useKeyboardPadding();
  // iOS makes room inside the scroll view.
  const pb = Platform.OS === 'ios' ? 0 : keyboardPadding;
  return (
    <SafeAreaView flex={1} bg={TICKETS_BACKGROUND} edges={['top', 'right', 'bottom', 'left']} pb={pb}>
      <ScrollView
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
    </SafeAreaView>
  );
}
