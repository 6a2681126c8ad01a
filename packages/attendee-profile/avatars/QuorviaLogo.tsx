import Svg, { Path } from 'react-native-svg';

/** A disc out of which the maker's letter is cut. */
export const QuorviaLogo = ({ size = 32 }: { size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 32 32" fill="none" aria-hidden>
    <Path
      d="M16 0a16 16 0 1 0 0 32a16 16 0 1 0 0-32zM16 7.33a8.67 8.67 0 1 0 4.6 16l2.33 2.33 2.67-2.67-2.33-2.33A8.67 8.67 0 0 0 16 7.33zm0 4a4.67 4.67 0 0 1 4.3 6.47l-1.97-1.97-2.67 2.67 1.97 1.97A4.67 4.67 0 1 1 16 11.33z"
      fill="#FF5E30"
      fillRule="evenodd"
    />
  </Svg>
);
