/*
 * Flattens the day groups into one list keyed by event id, and marks just the first event of the
 * whole list, not of each day.
 */
import type { FullEventCardInfo } from '../../data/cardData/SavedEventCardData';
import type { DayGroups } from '../../data/groupEventsByDate';

export interface EventCarouselItem {
  key: string;
  event: FullEventCardInfo;
  isFirstEvent: boolean;
}

export const buildEventCarouselItems = (groups: DayGroups): EventCarouselItem[] =>
  Object.values(groups)
    .flat()
    .map(({ fullEventCardInfo: event }, index) => ({ key: event.id, event, isFirstEvent: index === 0 }));
