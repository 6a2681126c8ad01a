import { Text } from 'pellucine';
import type { ReactNode } from 'react';

/** The title of a list of events or collections. */
export const SectionTitle = ({ children }: { children: ReactNode }) => (
  <Text
    accessibilityRole="header"
    size="lg"
    fontFamily="$medium"
    $android-fontFamily="$bold"
    flexShrink={1}
    py="$3"
  >
    {children}
  </Text>
);
