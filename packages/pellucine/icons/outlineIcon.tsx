import type { LucideIcon } from 'lucide-react-native';
import type { IconComponent, IconProps } from './IconComponent';

/** An icon of the published set. It consists of its stroke alone, so a transparent one would leave nothing to see. */
export function outlineIcon(Drawing: LucideIcon): IconComponent {
  return function OutlineIcon({ stroke, ...props }: IconProps) {
    return <Drawing {...props} {...(stroke && stroke !== 'transparent' ? { stroke } : {})} />;
  };
}
