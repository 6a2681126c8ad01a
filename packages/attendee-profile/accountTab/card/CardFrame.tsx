import { VStack } from 'pellucine';
import type { ReactNode } from 'react';

/**
 * Also sizes the skeleton's circle and TypicalCard's empty avatar box, so the three can't drift
 * apart.
 */
export const AVATAR_SIZE = 88;

export const CardFrame = ({ children }: { children: ReactNode }) => (
  <VStack space="lg" mx="$4" my="$2" p="$4" borderRadius="$xl" bg="$white">
    {children}
  </VStack>
);
