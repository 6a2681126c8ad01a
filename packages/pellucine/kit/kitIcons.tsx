/*
 * Defines the kit's own icons as vector paths on a shared 24 by 24 grid, all drawn in
 * `currentColor` so that they take the colour given to the icon.
 */
import { Circle, G, Path } from 'react-native-svg';
import { createIcon } from '../icons/createIcon';

const viewBox = '0 0 24 24';
const outline = {
  stroke: 'currentColor',
  strokeWidth: 2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  fill: 'none',
} as const;

export const CheckIcon = createIcon({ viewBox, path: <Path d="M20 6.5 9.5 17 4 11.5" {...outline} /> });

/**
 * The stroke of length .01 shows as a dot, because its round caps are 2 wide.
 */
export const AlertCircleIcon = createIcon({
  viewBox,
  path: (
    <G {...outline}>
      <Circle cx={12} cy={12} r={9.5} />
      <Path d="M12 7.5v5M12 16.5h.01" />
    </G>
  ),
});

export const ThreeDotsIcon = createIcon({
  viewBox,
  path: (
    <G fill="currentColor">
      <Circle cx={5} cy={12} r={2} />
      <Circle cx={12} cy={12} r={2} />
      <Circle cx={19} cy={12} r={2} />
    </G>
  ),
});

export const CircleIcon = createIcon({
  viewBox,
  path: <Circle cx={12} cy={12} r={12} fill="currentColor" />,
});
