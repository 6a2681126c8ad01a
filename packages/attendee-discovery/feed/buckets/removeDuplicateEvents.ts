import type { DestinationEvent } from '../../events/model/DestinationEvent';
import { getFullEventId, isSameFullEventId } from '../../events/model/FullEventId';
import { type FeedSection, updateEvents } from '../model/FeedSection';

/** Copies of the sections without `firstEvents`. An ad for one of them is not a duplicate. */
export function removeDuplicateEvents(
  firstEvents: readonly DestinationEvent[] | undefined,
  sections: FeedSection[],
): FeedSection[] {
  if (!firstEvents?.length) return sections;
  const shownIds = firstEvents.map(getFullEventId);
  const isNew = (event: DestinationEvent) =>
    !shownIds.some(id => isSameFullEventId(id, getFullEventId(event)));
  return sections.map(section => updateEvents(section, events => events.filter(isNew)));
}
