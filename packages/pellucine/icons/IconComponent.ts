import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';

export interface IconProps extends SvgProps {
  /** Edge of the square that the icon fills. A `width` or `height` goes before it. */
  size?: number | string;
}

/** What an `as` or an `icon` property takes. */
export type IconComponent = ComponentType<IconProps>;
