import type { QVLocation } from 'attendee-common';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import type { FeedProfile } from '../model/profiles';
import type { InfoItem } from '../sections/InfoItem';
import type { AllVibesAction, HeaderAction, VibeListsAction } from './FeedEntryAction';
import type { FeedEntryType, HeaderType } from './FeedEntryType';

/** One row of the feed. Its key stays the same while other rows come and go. */
export type FeedEntry = EntryWithoutKey & { key: string };

/** Identifiers may repeat: an event can stand in several sections. */
export type EntryWithoutKey =
  | HeaderEntry
  | EventEntry
  | VibeListEntry
  | PeopleYouMayKnowEntry
  | GuidesEntry
  | InfoItemCarouselEntry
  | CheckAllVibesEntry
  | { type: FeedEntryType.Separator | FeedEntryType.SocialGraph; identifier: string };

interface SectionEntry {
  identifier: string;
  sectionKey: string;
}

export interface HeaderEntry extends SectionEntry {
  type: HeaderType;
  title: string;
  subtitle?: string;
  action?: HeaderAction;
}

export interface EventEntry extends SectionEntry {
  type: FeedEntryType.EventFull | FeedEntryType.EventSmall;
  /** Mapped when its row is first rendered, so that a long feed opens as fast as a short one. */
  event: DestinationEvent;
  /** The position among all event rows, from 0. */
  analytics: { absolutePosition: number };
}

export interface VibeListEntry extends SectionEntry {
  type: FeedEntryType.VibeList;
  sectionName?: string;
  events: readonly DestinationEvent[];
}

export interface PeopleYouMayKnowEntry extends SectionEntry {
  type: FeedEntryType.PeopleYouMayKnow;
  sectionName?: string;
  profiles: readonly FeedProfile[];
  isLoading: boolean;
}

interface GuidesEntry {
  type: FeedEntryType.Guides;
  identifier: string;
  location: QVLocation;
}

export interface InfoItemCarouselEntry extends SectionEntry {
  type: FeedEntryType.InfoItemCarousel;
  items: readonly InfoItem[];
  action: VibeListsAction;
}

export interface CheckAllVibesEntry extends SectionEntry {
  type: FeedEntryType.CheckAllVibes;
  action: AllVibesAction;
}
