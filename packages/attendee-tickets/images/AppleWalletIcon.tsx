/*
 * Draws a fixed stack of paths on a 33 by 32 canvas, where each pass covers the lower part of the
 * one before it, so their order decides what shows.
 */
import Svg, { Path, type SvgProps } from 'react-native-svg';

/** A light card with coloured passes on it. */
export function AppleWalletIcon(props: SvgProps) {
  // The props come last, so a caller's width, height or viewBox replaces the default.
  return (
    <Svg viewBox="0 0 33 32" width={33} height={32} {...props}>
      <Path d="M5.5 3h22a3 3 0 0 1 3 3v20a3 3 0 0 1-3 3h-22a3 3 0 0 1-3-3V6a3 3 0 0 1 3-3z" fill="#ECEAE3" />
      <Path d="M6.5 6h20A1.5 1.5 0 0 1 28 7.5V13H5V7.5A1.5 1.5 0 0 1 6.5 6z" fill="#4273F9" />
      <Path d="M6.5 9.5h20A1.5 1.5 0 0 1 28 11v5.5H5V11a1.5 1.5 0 0 1 1.5-1.5z" fill="#FFC736" />
      <Path d="M6.5 13h20a1.5 1.5 0 0 1 1.5 1.5V20H5v-5.5A1.5 1.5 0 0 1 6.5 13z" fill="#51AD49" />
      <Path
        d="M6.5 16.5h20A1.5 1.5 0 0 1 28 18v6.5a1.5 1.5 0 0 1-1.5 1.5h-20A1.5 1.5 0 0 1 5 24.5V18a1.5 1.5 0 0 1 1.5-1.5z"
        fill="#F55051"
      />
    </Svg>
  );
}
