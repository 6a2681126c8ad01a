import { ScrollView } from 'pellucine';
import type { ReactNode } from 'react';

/** Spreads its parts over the height of the page, and scrolls where large type needs more. */
export function StepContent({ children }: { children: ReactNode }) {
  return (
    <ScrollView
      alwaysBounceVertical={false}
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between', padding: 16, gap: 16 }}
    >
      {children}
    </ScrollView>
  );
}
