import { ScrollView } from 'pellucine';
import type { ReactNode } from 'react';

/** Spreads its parts over the height of the page, and scrolls where large type needs more. */
export function StepContent({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      alwaysBounceVertical={false}
      // Without it, the first tap in a sheet with a text field only closes the keyboard.
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between', padding: 16, gap: 16 }}
    >
      {children}
    </ScrollView>
  );
}
