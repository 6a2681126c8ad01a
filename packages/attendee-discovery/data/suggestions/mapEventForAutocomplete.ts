import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { isExternalTicketing } from '../../events/model/mapEvent';
import type { AutocompleteEvent } from './readAutocompleteResponse';

/** Just enough of an event to open it. */
export function mapEventForAutocomplete(event: AutocompleteEvent, isBookmarked: boolean): DiscoveryEvent {
  const { start_date, start_time } = event;
  return {
    eventId: event.id,
    id: { organicId: event.id },
    name: event.name ?? '',
    startDate: start_date && start_time ? new Date(`${start_date}T${start_time}`) : undefined,
    startTimezone: event.timezone,
    isOnline: event.is_online_event ?? false,
    venue: event.primary_venue,
    numChildren: event.num_children,
    isBookmarked,
    isFree: event.is_free ?? false,
    isExternalTicketing: isExternalTicketing(event.tickets_by),
    ticketsUrl: event.tickets_url ?? '',
  };
}
