/*
 * Draws a fixed illustration on a 350 by 350 canvas: a pale blot, two cords, an orange plug and a
 * blue socket with faces, and sparks between them. The props go to the outer Svg only, after the
 * viewBox, so a caller can size it or replace the viewBox, but the colours of the shapes stay.
 */
import Svg, { Circle, G, Path, Rect, type SvgProps } from 'react-native-svg';

/** A plug and a socket that lost each other. */
export function SomethingWentWrong(props: SvgProps) {
  // Later shapes cover earlier ones, so their order matters. The cords come before the bodies,
  // which hide the cord ends. The plug's prongs start at x 150 and its body reaches to 154, so the
  // body drawn after them covers the joint. The socket's slots are drawn after its body, or they
  // would be hidden.
  return (
    <Svg viewBox="0 0 350 350" {...props}>
      <Path
        d="M52 186c-12-68 42-132 116-134 74-2 134 50 132 124-2 68-58 116-126 116-66 0-112-44-122-106z"
        fill="#ECEAE3"
      />
      <Path
        d="M14 258c34 40 86 34 84-8-2-34-58-44-46-82 5-16 18-22 36-22"
        fill="none"
        stroke="#37322D"
        strokeWidth={8}
        strokeLinecap="round"
      />
      <Path
        d="M338 92c-30-34-78-20-72 18 5 34 54 44 42 84-5 16-18 22-36 22"
        fill="none"
        stroke="#37322D"
        strokeWidth={8}
        strokeLinecap="round"
      />
      <G transform="rotate(10 120 152)">
        <Rect x={150} y={130} width={32} height={11} rx={4} fill="#A79C90" />
        <Rect x={150} y={165} width={32} height={11} rx={4} fill="#A79C90" />
        <Path
          d="M82 138a24 24 0 0 1 24-24h34a14 14 0 0 1 14 14v50a14 14 0 0 1-14 14h-34a24 24 0 0 1-24-24z"
          fill="#FF5E30"
        />
        <Circle cx={109} cy={146} r={4.5} fill="#161719" />
        <Circle cx={133} cy={146} r={4.5} fill="#161719" />
        <Path d="M112 170q9-10 18 0" fill="none" stroke="#161719" strokeWidth={4} strokeLinecap="round" />
      </G>
      <G transform="rotate(10 240 214)">
        <Path
          d="M204 190a14 14 0 0 1 14-14h34a24 24 0 0 1 24 24v30a24 24 0 0 1-24 24h-34a14 14 0 0 1-14-14z"
          fill="#7994FC"
        />
        <Path
          d="M204 192h8a4 4 0 0 1 4 4v3a4 4 0 0 1-4 4h-8zM204 227h8a4 4 0 0 1 4 4v3a4 4 0 0 1-4 4h-8z"
          fill="#37322D"
        />
        <Circle cx={230} cy={208} r={4.5} fill="#161719" />
        <Circle cx={254} cy={208} r={4.5} fill="#161719" />
        <Path d="M233 232q9-10 18 0" fill="none" stroke="#161719" strokeWidth={4} strokeLinecap="round" />
      </G>
      <Path
        d="M200 122l8-26M216 134l20-16M168 236l-18 18M182 246l-4 26"
        stroke="#FF5E30"
        strokeWidth={6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
