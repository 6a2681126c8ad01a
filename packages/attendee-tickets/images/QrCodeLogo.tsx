import { G, Path } from 'react-native-svg';

interface Props {
  x: number;
  y: number;
  size: number;
}

/** The maker's letter on a disc, as a part of the drawing of a code: it is there with the code, and as sharp. */
export const QrCodeLogo = ({ x, y, size }: Props) => (
  <G transform={`translate(${x} ${y}) scale(${size / 96})`}>
    <Path d="M48 0a48 48 0 1 0 0 96a48 48 0 1 0 0-96z" fill="#FF5E30" />
    <Path
      d="M48 22a26 26 0 1 0 13.8 48l7 7 8-8-7-7A26 26 0 0 0 48 22zm0 12a14 14 0 0 1 12.9 19.4l-5.9-5.9-8 8 5.9 5.9A14 14 0 1 1 48 34z"
      fill="#fff"
    />
  </G>
);
