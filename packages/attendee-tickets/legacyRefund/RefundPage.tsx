import { KeyboardAvoidingView, SafeAreaView, ScrollView } from 'pellucine';
import type { ReactNode } from 'react';
import { Platform } from 'react-native';
import { TICKETS_BACKGROUND } from '../screenFrame/ticketsBackground';

/** Kept free at both sides of the page. */
export const PAGE_MARGIN = 15;

/** The whole screen, which scrolls together with its top bar. */
export const RefundPage = ({ children }: { children: ReactNode }) => (
  <SafeAreaView flex={1} bg={TICKETS_BACKGROUND} edges={['top', 'right', 'bottom', 'left']}>
    {/* iOS makes room inside the scroll view. */}
    <KeyboardAvoidingView flex={1} behavior="height" enabled={Platform.OS !== 'ios'}>
      <ScrollView
        height="$full"
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingHorizontal: PAGE_MARGIN, paddingBottom: PAGE_MARGIN }}
      >
        {children}
      </ScrollView>
    </KeyboardAvoidingView>
  </SafeAreaView>
);
