/*
 * Puts an event's media above its details and reports when the card is seen and pressed. The hooks
 * derive the ads listing, the badge, the spoken label and the sign-in state from the props, and
 * the analytics data is built from those on each render. Media and details share one guarded press
 * handler, so a tap on the picture followed at once by a tap on the text opens the event once.
 */
import { StyleSheet, View } from 'react-native';
import { HEAP_EVENTS } from '../../analytics/heapEvents';
import { trackEventAction } from '../../analytics/trackEventAction';
import { TraceInfoVariableType } from '../../devTracker/TraceInfoVariableType';
import { usePressGuard } from '../../interaction/usePressGuard';
import { color } from '../../palette/color';
import { createTracer } from '../../telemetry/createTracer';
import { ImpressionableView } from '../adEngagement/ImpressionableView';
import type { EventCardProps } from './EventCardProps';
import { EventDetails } from './EventDetails';
import { EventMedia } from './EventMedia';
import { eventTracking } from './eventTracking';
import { useAdEngagement } from './useAdEngagement';
import { useAuthentication } from './useAuthentication';
import { useBadgeAndLabel } from './useBadgeAndLabel';

const tracer = createTracer();

/** An event as wide as the screen: the card of the feed, the search and every list. */
export function SharedFullEventCard(props: EventCardProps) {
  const { isAuthenticated } = useAuthentication();
  const { listing, reportClick } = useAdEngagement(props);
  const { badge, label } = useBadgeAndLabel(props);
  const tracking = eventTracking(props, isAuthenticated);

  // The trace starts before the event is opened, so that the time spent opening falls inside it.
  // The ads click and the analytics event come after the caller's handler, so they are not sent if
  // that handler throws.
  const press = usePressGuard(() => {
    tracer.startTrace({
      feature: 'EventCard',
      label: 'tap_event_listings',
      variable: TraceInfoVariableType.pointToPoint,
    });
    props.onPressEventCard();
    reportClick();
    trackEventAction(HEAP_EVENTS.EVENT_CARD_CLICK, tracking);
  });

  return (
    <View role="group" accessibilityLabel={label} style={props.enabledSummary && styles.panel}>
      <ImpressionableView
        metadata={listing}
        onImpression={() =>
          trackEventAction(HEAP_EVENTS.EVENT_CARD_IMPRESSION, tracking, props.trackingCategory)
        }
      >
        <EventMedia event={props} badge={badge} tracking={tracking} onPress={press} />
        <EventDetails event={props} isAuthenticated={isAuthenticated} tracking={tracking} onPress={press} />
      </ImpressionableView>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: {
    borderRadius: 8,
    backgroundColor: color.background.fgInverse,
    shadowColor: color.shadow.elevation7,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.15,
    shadowRadius: 9,
    elevation: 4,
  },
});
