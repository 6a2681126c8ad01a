/*
 * Draws a section's title, in a bolder font family on Android than elsewhere.
 */
import { Heading } from 'pellucine';

export function SectionHeader({ children }: { children: string }) {
  return (
    <Heading
      size="md"
      px="$4"
      pt="$4"
      pb="$1"
      flexShrink={1}
      fontFamily="$medium"
      $android-fontFamily="$bold"
    >
      {children}
    </Heading>
  );
}
