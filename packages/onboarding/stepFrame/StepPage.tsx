import { SafeAreaView } from 'pellucine';
import type { ReactNode } from 'react';
import { STEP_BACKGROUND } from './STEP_BACKGROUND';
import { useTakesPresses } from './useTakesPresses';

/** The page below a step's header. */
export function StepPage({ children }: { children: ReactNode }) {
  const pointerEvents = useTakesPresses() ? 'auto' : 'none';
  return (
    <SafeAreaView edges={['bottom']} flex={1} bg={STEP_BACKGROUND} pointerEvents={pointerEvents}>
      {children}
    </SafeAreaView>
  );
}
