/*
 * Draws a filled circle with a white ring and a short diagonal stroke, on a 32 by 32 canvas that
 * scales to the given size.
 */
import { svg } from 'pellucine';

const { Path, Svg } = svg;

/** The maker's round logo. */
export function QuorviaAvatar({ width, height }: { width: number; height: number }) {
  return (
    <Svg viewBox="0 0 32 32" width={width} height={height}>
      <Path d="M16 0a16 16 0 1 0 0 32a16 16 0 1 0 0-32z" fill="#F05537" />
      <Path
        d="M16 8.5a7.5 7.5 0 1 0 0 15a7.5 7.5 0 1 0 0-15zM18.5 18.5l5 5"
        fill="none"
        stroke="#FFFFFF"
        strokeWidth={3}
        strokeLinecap="round"
      />
    </Svg>
  );
}
