/*
 * Wraps a step's content in a safe area that insets only the bottom edge, leaving the top to the
 * header.
 */
import { SafeAreaView } from 'pellucine';
import type { ReactNode } from 'react';
import { onboardingStyles } from '../../onboardingStyles';

/** The page below the onboarding's header. */
export function StepPage({ children }: { children: ReactNode }) {
  return (
    <SafeAreaView edges={['bottom']} style={[onboardingStyles.root, onboardingStyles.flex]}>
      {children}
    </SafeAreaView>
  );
}
