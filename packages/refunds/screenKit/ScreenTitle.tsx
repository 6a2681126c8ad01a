/*
 * Renders a screen's title as a header for screen readers.
 */
import { Text } from './Text';

export const ScreenTitle = ({ title }: { title: string }) => (
  <Text accessibilityRole="header" size={28} weight="bold" isOneLine>
    {title}
  </Text>
);
