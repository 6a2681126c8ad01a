import { type ColorValue, StyleSheet, type TextStyle } from 'react-native';
import type { IconComponent, IconProps } from '../icons/IconComponent';
import { decorative } from './decorative';
import { styled } from './styled/styled';

export interface IconVariants {
  /** A size name, or the edge of the icon in points. */
  size?: '2xs' | 'xs' | 'sm' | 'md' | 'lg' | 'xl' | number;
}

/** Draws the icon given as `as`, in the theme's sizes and colours. */
export const Icon = styled<typeof IconDrawing, IconVariants>(IconDrawing, 'Icon', { on: 'BaseIcon' });

interface IconDrawingProps extends Omit<IconProps, 'style' | 'size'> {
  as?: IconComponent;
  size?: number;
  style?: unknown;
}

/** A drawing takes its colour and size as props; the rest of its style places it. */
export function IconDrawing({ as: Drawing, style, size, ...props }: IconDrawingProps) {
  if (!Drawing) return null;
  const { color, width = size, height = size, ...placed } = StyleSheet.flatten(style as TextStyle) ?? {};
  const isNamed = props.accessibilityLabel !== undefined || props['aria-label'] !== undefined;
  return (
    <Drawing
      {...(isNamed ? { accessible: true, accessibilityRole: 'image' } : decorative)}
      color={color as ColorValue}
      width={width as number}
      height={height as number}
      style={placed}
      {...props}
    />
  );
}
