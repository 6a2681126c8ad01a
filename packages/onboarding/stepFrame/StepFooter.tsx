import { Box, Divider } from 'pellucine';
import type { ReactNode } from 'react';

/** Keeps a step's button in sight, under a hairline. */
export function StepFooter({ children }: { children: ReactNode }) {
  return (
    <Box>
      <Divider />
      <Box p="$4">{children}</Box>
    </Box>
  );
}
