/*
 * Draws three cards and, over them, a wallet filled with a gradient that the drawing defines
 * itself. The path finds its gradient by id, so both have to use the same one.
 */
import { useId } from 'react';
import Svg, { Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

/** A blue wallet with coloured cards in it. */
export function GoogleWalletIcon(props: SvgProps) {
  // Unique to this instance and stable between its renders.
  const gradientId = useId();
  // The gradient's ends are given in the drawing's own coordinates, close to two opposite corners
  // of the wallet.
  return (
    <Svg viewBox="0 0 33 32" width={33} height={32} {...props}>
      <Defs>
        <LinearGradient id={gradientId} x1={3} y1={15} x2={30} y2={29} gradientUnits="userSpaceOnUse">
          <Stop offset={0} stopColor="#7994FC" />
          <Stop offset={1} stopColor="#1D56D1" />
        </LinearGradient>
      </Defs>
      <Path d="M8.5 3h16a2.5 2.5 0 0 1 2.5 2.5V12H6V5.5A2.5 2.5 0 0 1 8.5 3z" fill="#51AD49" />
      <Path d="M7.5 7h18A2.5 2.5 0 0 1 28 9.5V16H5V9.5A2.5 2.5 0 0 1 7.5 7z" fill="#FFC736" />
      <Path d="M6.5 11h20a2.5 2.5 0 0 1 2.5 2.5V20H4v-6.5A2.5 2.5 0 0 1 6.5 11z" fill="#F55051" />
      <Path
        d="M5.5 15h22a3 3 0 0 1 3 3v8a3 3 0 0 1-3 3h-22a3 3 0 0 1-3-3v-8a3 3 0 0 1 3-3z"
        fill={`url(#${gradientId})`}
      />
      <Path d="M22 20.5h8.5v3H22a1.5 1.5 0 0 1 0-3z" fill="#E5E8FF" />
    </Svg>
  );
}
