/*
 * Stacks a bold title, a subtitle and a smaller, paler footer, and is used for both sides of a
 * change.
 */
import { useSemanticColors } from 'pellucine/palette';
import { View, type ViewProps } from 'react-native';
import { Text } from '../screenKit/texts';

export interface SummaryLines {
  title: string;
  subtitle: string;
  footer: string;
}

/**
 * What isn't one of the three lines goes to the outer view, so a caller can set its style or test
 * ID.
 */
export function SummaryView({ title, subtitle, footer, ...props }: SummaryLines & ViewProps) {
  const { core } = useSemanticColors();
  return (
    <View {...props}>
      <Text bold mb="$1">
        {title}
      </Text>
      <Text>{subtitle}</Text>
      <Text size="sm" color={core.foreground.tertiary}>
        {footer}
      </Text>
    </View>
  );
}
