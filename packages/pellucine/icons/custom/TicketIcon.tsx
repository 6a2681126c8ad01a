import { Path } from 'react-native-svg';
import { createIcon } from '../createIcon';
import { ticketShape } from './ticketShape';

/** The ticket in its own near-black, whatever colour surrounds it. */
export const TicketIcon = createIcon({
  viewBox: '0 0 24 24',
  fill: 'none',
  path: <Path d={ticketShape} fill="#111111" />,
});
