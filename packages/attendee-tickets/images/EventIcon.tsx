/*
 * Draws a 24 by 25 icon from two dark paths, with the caller's props overriding its defaults.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

/** A calendar page with a sparkle. */
export function EventIcon(props: SvgProps) {
  // The even-odd rule makes the inner rectangle of the first path a hole, in which the sparkle
  // stands.
  return (
    <Svg viewBox="0 0 24 25" width={24} height={25} fill="none" {...props}>
      <Path
        fill="#161719"
        fillRule="evenodd"
        d="M7 2h2v2.5h6V2h2v2.5h2a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2v-14a2 2 0 0 1 2-2h2zM5 6.5v14h14v-14z"
      />
      <Path
        fill="#161719"
        d="M12 8.5c.45 3.25 1.75 4.55 5 5-3.25.45-4.55 1.75-5 5-.45-3.25-1.75-4.55-5-5 3.25-.45 4.55-1.75 5-5z"
      />
    </Svg>
  );
}
