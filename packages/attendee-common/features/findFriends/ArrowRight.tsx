/*
 * Draws a small arrow that points right, in the base text color unless the caller gives another.
 * The caller's style comes last and so overrides the arrow's own alignment and margin.
 */
import { type IconProps, svg } from 'pellucine';
import { StyleSheet } from 'react-native';
import { color as palette } from '../../palette/color';

export function ArrowRight({
  width = 8,
  height = 17,
  color = palette.text.fgBase,
  style,
  ...props
}: IconProps) {
  return (
    <svg.Svg viewBox="0 0 8 17" width={width} height={height} style={[styles.arrow, style]} {...props}>
      <svg.Path d="M1.4 3.5 6.4 8.5 1.4 13.5 .5 12.6 4.6 8.5 .5 4.4Z" fill={color} />
    </svg.Svg>
  );
}

const styles = StyleSheet.create({ arrow: { alignSelf: 'center', marginLeft: 4 } });
