import { Box, Divider, VStack } from 'pellucine';
import type { ReactNode } from 'react';

/** A step's buttons, under a divider. */
export function StepFooter({ children }: { children: ReactNode }) {
  return (
    <Box>
      <Divider />
      <VStack space="sm" p="$4">
        {children}
      </VStack>
    </Box>
  );
}
