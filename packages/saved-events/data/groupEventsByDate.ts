import { formatDateAndTimeToUtc, formatPattern, readWallClock } from 'attendee-common';
import { mapFromApi } from './cardData/mapFromApi';
import type { SavedEventCardData } from './cardData/SavedEventCardData';
import type { DestinationEvent } from './DestinationEvent';

/**
 * The cards by the day on which their events start, such as "Friday, May 3". The soonest day comes first. The same
 * day of a later year has its year in the label.
 */
export type DayGroups = Readonly<Record<string, readonly SavedEventCardData[]>>;

export function groupEventsByDate(events: DestinationEvent[]): DayGroups {
  const groups: Record<string, SavedEventCardData[]> = {};
  const firstYears: Record<string, number> = {};
  for (const event of events.pipe(sortByDateReverseChronological)) {
    if (!event.quorvia_event_id) continue;
    const start = localStart(event);
    const day = getGroupLabel(start);
    const year = start.getFullYear();
    firstYears[day] ??= year;
    const label = year === firstYears[day] ? day : `${day}, ${year}`;
    groups[label] ??= [];
    groups[label].push(mapFromApi(event));
  }
  return groups;
}

/** Soonest first, in spite of its name. An event without a known start comes before all others. */
function sortByDateReverseChronological(events: DestinationEvent[]): DestinationEvent[] {
  const starts = new Map(
    events.map(event => {
      const start = formatDateAndTimeToUtc(event.start_date, event.start_time, event.timezone);
      return [event, start?.getTime() ?? 0];
    }),
  );
  return [...events].sort((a, b) => (starts.get(a) ?? 0) - (starts.get(b) ?? 0));
}

/** On the clock of the event's place. */
function localStart({ quorvia_event, start_date, start_time }: DestinationEvent): Date {
  const local = quorvia_event?.start?.local || (start_date && start_time && `${start_date}T${start_time}`);
  return readWallClock(local) ?? new Date(0);
}

const getGroupLabel = (date: Date) => formatPattern(date, 'EEEE, MMMM d', 'en-US');

/** The groups without the events that are no longer bookmarked, and without the days that this empties. */
export function removeRecentlyRemoved(bookmarks: readonly string[], groups: DayGroups): DayGroups {
  const bookmarked = new Set<string | undefined>(bookmarks);
  return Object.fromEntries(
    Object.entries(groups)
      .map(([label, events]) => [label, events.filter(({ id }) => bookmarked.has(id.organicId))] as const)
      .filter(([, events]) => events.length > 0),
  );
}
