/*
 * Turns one section's content into rows: a row for each event, or a single row that carries the
 * whole content. The caller threads the running event count through successive calls, and reads an
 * empty result as a sign to leave out the section's header and separator too.
 */
import type { QVLocation } from 'attendee-common';
import type { FeedSection } from '../model/FeedSection';
import { FeedSectionDisplayStyle } from '../model/FeedSectionDisplayStyle';
import type { EntryWithoutKey, EventEntry } from './FeedEntry';
import { FeedEntryType } from './FeedEntryType';

/** The rows below a section's header. `eventOffset` counts the event rows before them, and then after them. */
export function getContentEntries(
  { displayStyle, data: bucket }: FeedSection,
  location: QVLocation | undefined,
  eventOffset: number,
): { entries: EntryWithoutKey[]; eventOffset: number } {
  const { key: sectionKey, name: sectionName, events = [], profiles = [], isLoading = false } = bucket;

  // A falsy entry, as from the length checks below, yields no row. The offset is returned
  // unchanged, because these rows don't count as event rows.
  const oneRow = (entry: EntryWithoutKey | false | undefined) => ({
    entries: entry ? [entry] : [],
    eventOffset,
  });
  // With an offset of 2 and three events, the positions are 2, 3 and 4, and the next section
  // starts at 5.
  const eventRows = (type: EventEntry['type']) => ({
    entries: events.map((event, index) => ({
      type,
      identifier: event.eid,
      sectionKey,
      event,
      analytics: { absolutePosition: eventOffset + index },
    })),
    eventOffset: eventOffset + events.length,
  });

  switch (displayStyle) {
    case FeedSectionDisplayStyle.SmallEventListSection:
      return eventRows(FeedEntryType.EventSmall);
    case FeedSectionDisplayStyle.VibeListSection:
      return oneRow(
        events.length > 0 && {
          type: FeedEntryType.VibeList,
          identifier: `vibes-${sectionKey}`,
          sectionKey,
          sectionName,
          events,
        },
      );
    case FeedSectionDisplayStyle.PeopleYouMayKnow:
      return oneRow(
        profiles.length > 0 && {
          type: FeedEntryType.PeopleYouMayKnow,
          identifier: `people-you-may-know-${sectionKey}`,
          sectionKey,
          sectionName,
          profiles,
          isLoading,
        },
      );
    case FeedSectionDisplayStyle.GuidesSection:
      // Guides need a place, so without a location the section disappears.
      return oneRow(
        location && {
          type: FeedEntryType.Guides,
          identifier: `guides-${location.name || 'unknown-location'}`,
          location,
        },
      );
    // Styles without a case of their own become full event rows.
    default:
      return eventRows(FeedEntryType.EventFull);
  }
}
