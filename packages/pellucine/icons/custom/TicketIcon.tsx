import Svg, { Path } from 'react-native-svg';
import type { IconProps } from '../IconComponent';
import { ticketShape } from './ticketShape';

/** The ticket in its own near-black, whatever colour surrounds it. */
export function TicketIcon({ size = 24, width = size, height = size, ...props }: IconProps) {
  return (
    <Svg viewBox="0 0 24 24" fill="none" width={width} height={height} {...props}>
      <Path d={ticketShape} fill="#111111" />
    </Svg>
  );
}
