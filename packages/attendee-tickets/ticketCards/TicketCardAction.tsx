/*
 * Wraps a card so that a press is reported and then opens the order's details. `NavigateAction`
 * runs `reportPress` before it follows the link, and carries the label from `useSpokenLabel`.
 * Report and label both take the friends from the event's friends context, so this belongs inside
 * its provider.
 */
import {
  AnalyticsObject,
  AnalyticsScreen,
  getDeviceType,
  getPlatformLabel,
  logEventAction,
  useAuth,
  useEventFriendsContext,
  withQuery,
} from 'attendee-common';
import type { ReactNode } from 'react';
import type { ClientOrder } from '../data/orders/ClientOrder';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { NavigateAction } from './NavigateAction';
import { useSpokenLabel } from './useSpokenLabel';

interface Props {
  order: ClientOrder;
  /** For the card that can invite the user to share contacts. */
  includeSocialGraphIntroA11yLabel?: boolean;
  /** The card. */
  children: ReactNode;
}

/** Opens the ticket when its card is pressed, wherever that is. */
export function TicketCardAction({ order, includeSocialGraphIntroA11yLabel = false, children }: Props) {
  const { loggedIn } = useAuth();
  const { total } = useEventFriendsContext();
  const { event } = order;

  // A press makes two records: the first names the event, the second the device.
  function reportPress() {
    // Sent as text; a missing or NaN total becomes '0'.
    const numberOfFriends = String(total || 0);
    logEventAction('Click', AnalyticsObject.EVENT_CARD, {
      screen: AnalyticsScreen.MY_TICKETS,
      isAuthenticated: loggedIn,
      customMetadata: { id: event.id, title: event.title, numberOfFriends },
    });
    trackEvent({
      action: HEAP_EVENTS.MY_TICKET_CLICKED,
      params: {
        numberOfFriends,
        Platform: getPlatformLabel(),
        'Device Type': getDeviceType(),
        'Logged In': String(loggedIn),
      },
    });
  }

  // `withQuery` encodes the values: the id `7/../8` becomes `7%2F..%2F8` and can't change the
  // path. The flag travels as the text 'true' or 'false'.
  return (
    <NavigateAction
      to={withQuery('/TicketDetails', {
        order_id: order.id,
        needsAdditionalInfo: String(event.shouldShowOrderForm),
      })}
      onNavigate={reportPress}
      accessibilityLabel={useSpokenLabel(order, includeSocialGraphIntroA11yLabel)}
    >
      {children}
    </NavigateAction>
  );
}
