/*
 * Builds the list entries for the vibes in the feed: a header, a carousel and an entry that leads
 * to all vibes. The last two are made from the same kind of sections and carry in `action` the
 * data to navigate with. Identifiers are fixed, so a list can hold each entry once.
 */
import { type QVLocation, t } from 'attendee-common';
import type { FeedSection } from '../model/FeedSection';
import { mapVibesListToInfoItem } from '../sections/InfoItem';
import { allEventsOf } from './allEventsOf';
import type { CheckAllVibesEntry, HeaderEntry, InfoItemCarouselEntry } from './FeedEntry';
import { FeedEntryType } from './FeedEntryType';

/**
 * A function and not a constant, so the title is translated at each call and not once at import.
 */
export const getVibesHeaderEntry = (): HeaderEntry => ({
  type: FeedEntryType.Header,
  identifier: 'vibes-main-header',
  sectionKey: 'vibes-main',
  title: t('Find your vibe'),
});

export function getVibeListsCarouselEntry(
  sections: readonly FeedSection[],
  location: QVLocation | undefined,
  isAuthenticated: boolean,
): InfoItemCarouselEntry {
  const buckets = sections.map(section => section.data);
  // Keyed for lookup by bucket key. If two sections had the same key, the later one would win
  // here, while `items` would keep both.
  const sectionsData = Object.fromEntries(
    buckets.map(data => [data.key, { title: data.name ?? '', sectionKey: data.key, data }]),
  );
  // The number passed for an item is the length of `eventsFullList`. A bucket without that list
  // counts as 0, even if it has `events`.
  return {
    type: FeedEntryType.InfoItemCarousel,
    identifier: 'vibe-lists-carousel',
    sectionKey: 'vibe-lists-carousel',
    items: buckets.map(({ key, name = '', subtitle = '', eventsFullList = [] }) =>
      mapVibesListToInfoItem(
        { vibesListId: key, vibesListName: name, vibesListDescription: subtitle },
        eventsFullList.length,
      ),
    ),
    action: { type: 'navigate', data: { isAuthenticated, placeId: location?.place_id, sectionsData } },
  };
}

export function getCheckAllVibesEntry(
  sections: readonly FeedSection[],
  isAuthenticated: boolean,
): CheckAllVibesEntry {
  // The subtitle comes from the section here, and from the bucket in the carousel.
  const vibeSections = sections.map(({ data, subtitle }) => ({
    title: data.name ?? '',
    sectionKey: data.key,
    subtitle,
    events: allEventsOf(data),
  }));
  return {
    type: FeedEntryType.CheckAllVibes,
    identifier: 'check-all-vibes',
    sectionKey: 'check-all-vibes',
    action: { type: 'navigate', screen: 'AllVibesScreen', data: { isAuthenticated, vibeSections } },
  };
}
