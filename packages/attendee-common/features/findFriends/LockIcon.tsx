import { type IconProps, svg } from 'pellucine';
import { color } from '../../palette/color';

/** A padlock with its keyhole cut out. */
export function LockIcon({ width = 14, height = 15, ...props }: IconProps) {
  return (
    <svg.Svg viewBox="0 0 12 13" width={width} height={height} {...props}>
      <svg.Path
        d="M3 5V3.5a3 3 0 0 1 6 0V5h.5A1.5 1.5 0 0 1 11 6.5v4A1.5 1.5 0 0 1 9.5 12h-7A1.5 1.5 0 0 1 1 10.5v-4A1.5 1.5 0 0 1 2.5 5ZM4.2 5h3.6V3.5a1.8 1.8 0 0 0-3.6 0ZM6 7a1.1 1.1 0 0 0-.55 2.05v1.15h1.1V9.05A1.1 1.1 0 0 0 6 7Z"
        fill={color.text.white}
        fillRule="evenodd"
      />
    </svg.Svg>
  );
}
