/*
 * Draws one static picture from shapes with fixed coordinates in a 350 by 350 space. Nothing here
 * has a state, and the order of the elements is the order of painting. The pale background and the
 * shadow therefore have to come first, and the blue head of the calendar has to follow the white
 * sheet that it covers.
 */
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/** An open calendar with a balloon. */
export function EmptyState(props: SvgProps) {
  // No width or height is set here, so the size is up to the caller's props. The cells stand 32
  // apart and are 24 wide: the first begins at 96 and the last ends at 216, which leaves 18 at
  // both sides of the sheet. The rows end at 206 and begin again at 250, and the face fits between
  // them.
  return (
    <Svg viewBox="0 0 350 350" {...props}>
      <Path
        d="M46 186c-8-70 50-134 128-134 76 0 134 56 130 130-4 66-58 110-128 110-68 0-122-38-130-106z"
        fill="#ECEAE3"
      />
      <Ellipse cx={170} cy={294} rx={102} ry={7} fill="#D6CEC1" />

      <Path
        d="M262 158c-2 30-22 36-18 66 2 18 6 30-4 46"
        fill="none"
        stroke="#37322D"
        strokeWidth={3}
        strokeLinecap="round"
      />
      <Path d="M262 70c25 0 40 18 40 41 0 26-20 47-40 47s-40-21-40-47c0-23 15-41 40-41z" fill="#FF5E30" />
      <Path d="M255 166l7-9 7 9z" fill="#FF5E30" stroke="#FF5E30" strokeWidth={3} strokeLinejoin="round" />
      <Path d="M240 100c3-8 8-12 15-13" fill="none" stroke="#FFC9C0" strokeWidth={5} strokeLinecap="round" />

      <Rect x={78} y={126} width={156} height={164} rx={16} fill="#FFFFFF" />
      <Path d="M78 142a16 16 0 0 1 16-16h124a16 16 0 0 1 16 16v26H78z" fill="#7994FC" />
      <Path d="M114 112v26M198 112v26" stroke="#37322D" strokeWidth={8} strokeLinecap="round" />
      <G fill="#F5F5F0">
        <Rect x={96} y={184} width={24} height={22} rx={5} />
        <Rect x={128} y={184} width={24} height={22} rx={5} />
        <Rect x={160} y={184} width={24} height={22} rx={5} />
        <Rect x={192} y={184} width={24} height={22} rx={5} />
        <Rect x={96} y={250} width={24} height={22} rx={5} />
        <Rect x={128} y={250} width={24} height={22} rx={5} />
        <Rect x={160} y={250} width={24} height={22} rx={5} />
        <Rect x={192} y={250} width={24} height={22} rx={5} />
      </G>
      <Circle cx={140} cy={222} r={4.5} fill="#161719" />
      <Circle cx={172} cy={222} r={4.5} fill="#161719" />
      <Path d="M146 234q10 9 20 0" fill="none" stroke="#161719" strokeWidth={4} strokeLinecap="round" />
      <Circle cx={70} cy={96} r={6} fill="#FF5E30" />
      <Rect x={176} y={74} width={11} height={11} rx={2} transform="rotate(20 181 79)" fill="#7994FC" />
    </Svg>
  );
}
