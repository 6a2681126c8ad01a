/*
 * Builds the few card props that an autocomplete row needs straight from the API's event, without
 * going through `DiscoveryEvent`.
 */
import { formatDateAndTimeToUtc, formatEventDateTime, t } from 'attendee-common';
import type { DestinationEvent } from '../model/DestinationEvent';

/**
 * Generic callers may pass any event with these fields, and `onPress` receives that same type
 * back.
 */
type SuggestedEvent = { id: string } & Pick<
  DestinationEvent,
  'name' | 'start_date' | 'start_time' | 'timezone' | 'is_online_event' | 'primary_venue' | 'num_children'
>;

/** The props of an event's row in the autocomplete list. */
export function getMinimalAutocompleteProps<Event extends SuggestedEvent>(
  event: Event,
  onPress: (event: Event) => void,
) {
  // Date and time are local to the event's timezone, so they are converted first and the timezone
  // is passed again for display.
  const start = formatDateAndTimeToUtc(event.start_date, event.start_time, event.timezone);
  return {
    id: event.id,
    title: event.name ?? '',
    dateTime: formatEventDateTime(start, event.timezone, { isOnline: event.is_online_event }) ?? null,
    venue: event.is_online_event ? t('Online event') : event.primary_venue?.name,
    numChildren: event.num_children,
    engagementMetadata: { rank: 0, page: 0 },
    // Hands over the original event, not the reduced props.
    onPressEventCard: () => onPress(event),
    shouldUseDefaultIcon: true,
  };
}
