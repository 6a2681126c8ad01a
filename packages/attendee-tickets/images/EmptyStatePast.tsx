/*
 * Paints a static picture in a 330 by 330 space, from the back to the front. The dark opening and
 * the pale flaps follow the blue front of the box, because they lie over its upper edge. Size and
 * other attributes come from the caller's props.
 */
import Svg, { Circle, Ellipse, G, Path, Rect, type SvgProps } from 'react-native-svg';

/** An empty box with the outline of a ticket above it. */
export function EmptyStatePast(props: SvgProps) {
  // The dashed outline sits in a group of its own, so that its tilt of 10 degrees, about a point
  // near its middle, leaves the box upright.
  return (
    <Svg viewBox="0 0 330 330" {...props}>
      <Path
        d="M42 172c-6-68 50-124 122-124 74 0 128 52 126 122-2 64-54 106-124 106-66 0-118-40-124-104z"
        fill="#ECEAE3"
      />
      <Ellipse cx={165} cy={282} rx={100} ry={7} fill="#D6CEC1" />

      <G transform="rotate(-10 165 100)">
        <Path
          d="M118 78a8 8 0 0 1 8-8h78a8 8 0 0 1 8 8v12a12 12 0 0 0 0 24v12a8 8 0 0 1-8 8h-78a8 8 0 0 1-8-8v-12a12 12 0 0 0 0-24z"
          fill="none"
          stroke="#A79C90"
          strokeWidth={4}
          strokeDasharray="9 8"
          strokeLinecap="round"
        />
      </G>

      <Path d="M88 170h154v96a12 12 0 0 1-12 12H100a12 12 0 0 1-12-12z" fill="#7994FC" />
      <Path d="M88 170h154l-10 14H98z" fill="#37322D" />
      <Path d="M88 170l-30 26 24 8 22-20z" fill="#D1D8FF" />
      <Path d="M242 170l30 26-24 8-22-20z" fill="#D1D8FF" />
      <Circle cx={149} cy={222} r={4.5} fill="#161719" />
      <Circle cx={181} cy={222} r={4.5} fill="#161719" />
      <Path d="M158 238h14" stroke="#161719" strokeWidth={4} strokeLinecap="round" />
      <Circle cx={66} cy={104} r={6} fill="#FF5E30" />
      <Rect x={258} y={96} width={11} height={11} rx={2} transform="rotate(20 263 101)" fill="#FF5E30" />
    </Svg>
  );
}
