/*
 * Paints a static picture in a 353 by 353 space, with no state and with its size left to the
 * caller. The two halves are separate groups, each turned about its own point, so the face tilts
 * with the left half and the bars with the right one.
 */
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/** A ticket torn in two. */
export function ErrorScreenImage(props: SvgProps) {
  // Before the turns, the torn edges run in parallel: the left one reaches x 166 at y 146 and the
  // right one 202, a gap of 36. A change to one zigzag needs the same change in the other.
  return (
    <Svg viewBox="0 0 353 353" {...props}>
      <Path
        d="M50 176c-4-68 54-122 126-122 74 0 130 50 128 122-2 68-58 118-128 118S54 246 50 176z"
        fill="#ECEAE3"
      />
      <Ellipse cx={176} cy={296} rx={100} ry={7} fill="#D6CEC1" />

      <G transform="rotate(-9 120 180)">
        <Path
          d="M64 122a12 12 0 0 1 12-12h88l-10 18 12 18-12 18 12 18-12 18 12 18-8 14H76a12 12 0 0 1-12-12v-24a18 18 0 0 0 0-36z"
          fill="#FF5E30"
        />
        <Circle cx={106} cy={160} r={5} fill="#161719" />
        <Circle cx={134} cy={160} r={5} fill="#161719" />
        <Path d="M108 188q12-13 24 0" fill="none" stroke="#161719" strokeWidth={4.5} strokeLinecap="round" />
      </G>

      <G transform="rotate(10 234 184)">
        <Path
          d="M196 112h80a12 12 0 0 1 12 12v26a18 18 0 0 0 0 36v34a12 12 0 0 1-12 12h-82l8-14-12-18 12-18-12-18 12-18-12-18z"
          fill="#FFC9C0"
        />
        <Path d="M218 140h38M218 156h26" stroke="#FF5E30" strokeWidth={6} strokeLinecap="round" />
        <Path
          d="M218 196v18M227 196v18M233 196v18M243 196v18M249 196v18M258 196v18"
          stroke="#37322D"
          strokeWidth={4}
        />
      </G>
      <Path
        d="M176 84l-4-20M196 88l10-18M156 90l-14-14"
        stroke="#37322D"
        strokeWidth={5}
        strokeLinecap="round"
      />
      <Circle cx={78} cy={86} r={6} fill="#7994FC" />
      <Rect x={280} y={84} width={12} height={12} rx={2} transform="rotate(24 286 90)" fill="#7994FC" />
    </Svg>
  );
}
