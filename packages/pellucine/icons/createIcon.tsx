import type { ReactNode } from 'react';
import { Path, Svg } from 'react-native-svg';
import type { IconComponent, IconProps } from './IconComponent';

interface IconDescription extends Omit<IconProps, 'path'> {
  viewBox: string;
  /** The shapes; "currentColor" in them is the colour that the icon is given. */
  path?: ReactNode;
  /** In place of `path`, the outline of a single shape that is filled with the icon's colour. */
  d?: string;
}

/** Makes an icon of a drawing, for the `as` of an icon element or to stand by itself. */
export function createIcon({
  viewBox,
  d,
  path = <Path d={d} fill="currentColor" />,
  ...given
}: IconDescription): IconComponent {
  // biome-ignore lint/correctness/noComponentHookFactories: called once per icon, at module level
  return function CreatedIcon({ size = 24, width = size, height = size, ...props }: IconProps) {
    return (
      <Svg viewBox={viewBox} width={width} height={height} {...given} {...props}>
        {path}
      </Svg>
    );
  };
}
