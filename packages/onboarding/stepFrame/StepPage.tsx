/*
 * Fills the screen with the step background and insets only the bottom edge, as a header stands
 * above.
 */
import { SafeAreaView } from 'pellucine';
import type { ReactNode } from 'react';
import { STEP_BACKGROUND } from './STEP_BACKGROUND';

/** The page below a step's header. */
export function StepPage({ children }: { children: ReactNode }) {
  return (
    <SafeAreaView edges={['bottom']} flex={1} bg={STEP_BACKGROUND}>
      {children}
    </SafeAreaView>
  );
}
