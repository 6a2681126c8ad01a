/*
 * Filters each section's events, lays the sections out as rows, then adds the rows that belong to
 * the feed as a whole: the vibes carousel, the button for all vibes and the alerts. The order of
 * these steps matters, since each insertion looks for its place among the rows already there. Keys
 * come last, when the set of rows is final.
 */
import { type QVLocation, withDistinctKeys } from 'attendee-common';
import { filterEvents, filterForVibesEvents } from '../../events/model/filterEvents';
import { type FeedSection, updateEvents } from '../model/FeedSection';
import { FeedSectionDisplayStyle } from '../model/FeedSectionDisplayStyle';
import type { EntryWithoutKey, FeedEntry } from './FeedEntry';
import { FeedEntryType } from './FeedEntryType';
import { getContentEntries } from './getContentEntries';
import { getHeaderEntry } from './getHeaderEntry';
import { getCheckAllVibesEntry, getVibeListsCarouselEntry, getVibesHeaderEntry } from './vibeEntries';

interface Viewer {
  isAuthenticated: boolean;
  location: QVLocation | undefined;
  hiddenIds: readonly string[];
}

const MAX_VIBES_WITHOUT_BUTTON = 3;

/** Flattens the feed's sections into the rows of its list. The sections are not changed. */
export function getFeedEntries(feed: readonly FeedSection[], viewer: Viewer): FeedEntry[] {
  const { isAuthenticated, location, hiddenIds } = viewer;
  const sections = feed.map(section => withVisibleEvents(section, hiddenIds));
  const entries = getSectionEntries(sections, viewer);

  // Info item sections get no rows of their own; they are gathered here into a single carousel.
  const carouselSections = sections.filter(isInfoItem);
  if (carouselSections.length > 0) {
    insertAfterVibes(entries, getVibeListsCarouselEntry(carouselSections, location, isAuthenticated));
  }
  const vibeSections = sections.filter(section => isVibeList(section) || isInfoItem(section));
  // Three sections give no button, four do. It is inserted after the carousel so that it lands
  // below it.
  if (vibeSections.length > MAX_VIBES_WITHOUT_BUTTON) {
    insertAfterVibes(entries, getCheckAllVibesEntry(vibeSections, isAuthenticated));
  }
  // With no rows the result stays empty, which lets the list show its empty state.
  if (isAuthenticated && entries.length > 0) {
    entries.unshift({ type: FeedEntryType.SocialGraph, identifier: 'social-graph' });
  }
  // Waits for the insertions: a separator that was last may now stand before the carousel and must
  // then stay.
  removeTrailingSeparator(entries);
  // An event listed twice in one section yields the same key twice, so duplicates are told apart
  // here.
  return withDistinctKeys(entries.map(entry => ({ ...entry, key: getKey(entry) })));
}

function withVisibleEvents(section: FeedSection, hiddenIds: readonly string[]): FeedSection {
  // The vibes filter also lets through events without a sales status.
  const filter = isVibeList(section) ? filterForVibesEvents : filterEvents;
  return updateEvents(section, events => filter(events, hiddenIds) ?? []);
}

function getSectionEntries(sections: readonly FeedSection[], { location, isAuthenticated }: Viewer) {
  const entries: EntryWithoutKey[] = [];
  // An info item section counts even without events, a vibe list only with some, so the main
  // header never announces an empty list.
  const firstVibe = sections.find(each => isInfoItem(each) || (isVibeList(each) && each.data.events?.length));
  let eventOffset = 0;

  for (const section of sections) {
    // The people section has a background of its own, which sets it off on both sides.
    if (isPeople(section)) removeTrailingSeparator(entries);
    // Must precede the skip below, because the first vibe may be an info item section, which adds
    // nothing else here.
    if (section === firstVibe) entries.push(getVibesHeaderEntry());
    if (isInfoItem(section)) continue;

    const content = getContentEntries(section, location, eventOffset);
    // Leaves before the header is added, so an empty section leaves no trace.
    if (content.entries.length === 0) continue;
    eventOffset = content.eventOffset;

    const header = getHeaderEntry(section, location, isAuthenticated);
    if (header) entries.push(header);
    entries.push(...content.entries);
    if (!isVibeList(section) && !isPeople(section)) {
      entries.push({ type: FeedEntryType.Separator, identifier: `separator-${section.data.key}` });
    }
  }
  return entries;
}

/** At the end if the list has no vibe row. */
function insertAfterVibes(entries: EntryWithoutKey[], entry: EntryWithoutKey) {
  const types = entries.map(({ type }) => type);
  // lastIndexOf gives -1 for a type that is absent, so the maximum is negative only if both are.
  const last = Math.max(
    types.lastIndexOf(FeedEntryType.VibeList),
    types.lastIndexOf(FeedEntryType.InfoItemCarousel),
  );
  entries.splice(last < 0 ? entries.length : last + 1, 0, entry);
}

function removeTrailingSeparator(entries: EntryWithoutKey[]) {
  if (entries.at(-1)?.type === FeedEntryType.Separator) entries.pop();
}

/**
 * Holds no position, so a row keeps its key when sections appear above it. The section key
 * separates the same event in two sections.
 */
const getKey = (entry: EntryWithoutKey) =>
  ['sectionKey' in entry ? entry.sectionKey : '', entry.type, entry.identifier].join('/');

const isVibeList = (section: FeedSection) => section.displayStyle === FeedSectionDisplayStyle.VibeListSection;
const isInfoItem = (section: FeedSection) =>
  section.displayStyle === FeedSectionDisplayStyle.InfoItemListSection;
const isPeople = (section: FeedSection) => section.displayStyle === FeedSectionDisplayStyle.PeopleYouMayKnow;
