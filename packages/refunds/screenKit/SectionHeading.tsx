/*
 * Renders a section's heading, which can wrap and shrink beside a neighbour.
 */
import { Text } from './Text';

export const SectionHeading = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" size={18} weight="semibold" style={{ flexShrink: 1 }}>
    {title}
  </Text>
);
