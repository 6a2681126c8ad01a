export type { IconComponent, IconProps } from './icons/IconComponent';
export * as icons from './icons/icons';
