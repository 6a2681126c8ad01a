import type { ComponentProps } from 'react';
import { Icon } from '../kit/Icon';

/** Draws an icon without an outline unless one is asked for: the design system's own icons are filled shapes. */
export function PellucineIcon({ stroke, ...props }: ComponentProps<typeof Icon>) {
  return <Icon {...props} stroke={stroke || 'transparent'} />;
}
