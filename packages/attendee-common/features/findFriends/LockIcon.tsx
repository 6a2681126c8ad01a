/*
 * Draws the padlock as a single path, with the even-odd rule leaving its inner shapes open. Width
 * and height can be changed, but the fill is fixed: a `color` prop doesn't reach the path.
 */
import { type IconProps, svg } from 'pellucine';
import { color } from '../../palette/color';

/** A padlock with its keyhole cut out. */
export function LockIcon({ width = 14, height = 15, ...props }: IconProps) {
  return (
    <svg.Svg viewBox="0 0 12 13" width={width} height={height} {...props}>
      <svg.Path
        d="M3.8 5.6V4.5a2.2 2.2 0 0 1 4.4 0v1.1h.4a1.1 1.1 0 0 1 1.1 1.1v3.2a1.1 1.1 0 0 1-1.1 1.1H3.4a1.1 1.1 0 0 1-1.1-1.1V6.7a1.1 1.1 0 0 1 1.1-1.1Zm.9 0h2.6V4.5a1.3 1.3 0 0 0-2.6 0ZM6 7.2a.8.8 0 0 0-.4 1.5v1h.8v-1A.8.8 0 0 0 6 7.2Z"
        fill={color.text.white}
        fillRule="evenodd"
      />
    </svg.Svg>
  );
}
