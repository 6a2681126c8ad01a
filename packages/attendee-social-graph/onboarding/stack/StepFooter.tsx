/*
 * Wraps a step's buttons in a FixedFooter, with the divider outside the padding that surrounds the
 * vertical stack.
 */
import { FixedFooter } from 'attendee-common';
import { Divider, VStack } from 'pellucine';
import type { ReactNode } from 'react';

/** A step's buttons, under a divider. */
export function StepFooter({ children }: { children: ReactNode }) {
  return (
    <FixedFooter>
      <Divider />
      <VStack space="sm" p="$4">
        {children}
      </VStack>
    </FixedFooter>
  );
}
