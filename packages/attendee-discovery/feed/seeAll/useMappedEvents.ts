import { useHiddenEvents } from 'attendee-common';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import type { DiscoveryEvent } from '../../events/model/DiscoveryEvent';
import { mapEventOnce } from '../list/mapEventOnce';

/** Each event once, without the ads that the user has hidden. The cards read their own bookmark flags. */
export function useMappedEvents(events: DestinationEvent[]): DiscoveryEvent[] {
  const { ids: hiddenIds } = useHiddenEvents();
  return withoutRepeats(events)
    .map(mapEventOnce)
    .filter(event => !hiddenIds.includes(event.id.organicId));
}

function withoutRepeats(events: DestinationEvent[]) {
  const firstById = new Map<string, DestinationEvent>();
  for (const event of events) if (!firstById.has(event.eid)) firstById.set(event.eid, event);
  return [...firstById.values()];
}
