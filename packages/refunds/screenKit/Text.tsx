import { useLineLimit } from 'attendee-common';
import { Text as KitText } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import type { TextProps } from 'react-native';

interface Props extends Omit<TextProps, 'numberOfLines'> {
  size?: number;
  weight?: 'semibold' | 'bold';
  secondary?: boolean;
  /** Cuts the text after one line, except at larger type. */
  isOneLine?: boolean;
}

/** Text in the palette's colours, which follow the device's dark mode; the kit's own do not. */
export function Text({ size = 15, weight, secondary = false, isOneLine = false, style, ...props }: Props) {
  const { foreground } = useSemanticColors().core;
  const line = useLineLimit(1);
  const color = secondary ? foreground.secondary : foreground.base;
  return (
    <KitText
      {...(weight && { fontFamily: `$${weight}` })}
      numberOfLines={isOneLine ? line : undefined}
      {...props}
      style={[{ color, fontSize: size, lineHeight: Math.round(size * 1.35) }, style]}
    />
  );
}
