/*
 * Shows the friends known to the surrounding event context, as a summary and a list.
 */
import {
  FriendsAttendingEventList,
  FriendsAttendingEventSummary,
  useEventFriendsContext,
} from 'attendee-common';
import { Box } from 'pellucine';
import { OrderType } from '../data/orders/orderTypes';

/** The friends who go to the event, or went. */
export function FriendsAttending({ orderType, marginTop }: { orderType: OrderType; marginTop?: number }) {
  const { total } = useEventFriendsContext();
  // Written this way round, an undefined or NaN total shows nothing too; `total <= 0` would let
  // both through.
  if (!(total > 0)) return null;
  return (
    <Box mt={marginTop}>
      <FriendsAttendingEventSummary isPastEvent={orderType === OrderType.PAST} />
      <FriendsAttendingEventList />
    </Box>
  );
}
