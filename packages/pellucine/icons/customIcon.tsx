import Svg, { Path } from 'react-native-svg';
import type { IconComponent, IconProps } from './IconComponent';

/** An icon of our own: filled shapes in a 24 × 24 box that take the icon's colour. */
export function customIcon(shapes: string): IconComponent {
  return function CustomIcon({ size = 24, width = size, height = size, ...props }: IconProps) {
    return (
      <Svg viewBox="0 0 24 24" width={width} height={height} {...props}>
        <Path d={shapes} fill="currentColor" />
      </Svg>
    );
  };
}
