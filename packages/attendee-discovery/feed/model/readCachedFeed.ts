import { asBoolean, asList, asNumber, asRecord, asText, asTextOrDigits } from 'attendee-common';
import { readRelationship } from 'attendee-social-graph';
import type { DestinationEvent } from '../../events/model/DestinationEvent';
import { readDestinationEvent } from '../../events/model/readDestinationEvent';
import type { FeedBucket } from './FeedBucket';
import { type CityBrowseBucketSearch, type FeedSection, getFeedSectionProps } from './FeedSection';
import { type FeedProfile, FriendProfileDTO, OrganizerProfileDTO, withBothSides } from './profiles';
import { readDisplayStyle, readFeedBucket } from './readFeedBucket';

/**
 * The sections of a stored feed; none if the text is not a feed. The guides section comes back without its
 * location: the list shows the guides of the selected one.
 */
export function readCachedFeed(text: string | null | undefined): FeedSection[] {
  return asList(parse(text), readSection) ?? [];
}

function parse(text: string | null | undefined): unknown {
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}

function readSection(value: unknown): FeedSection | undefined {
  const section = asRecord<FeedSection>(value);
  const bucket = readFeedBucket(section?.data, readEvent);
  if (!section || !bucket) return undefined;
  const stored = asRecord<FeedBucket>(section.data);
  return {
    displayStyle: readDisplayStyle(section.displayStyle) ?? getFeedSectionProps(bucket).displayStyle,
    title: asText(section.title) ?? '',
    subtitle: asText(section.subtitle),
    data: {
      ...bucket,
      eventsFullList: asList(stored?.eventsFullList, readEvent),
      profiles: asList(stored?.profiles, readProfile),
    },
    cityBrowseBucketSearch: readSearch(section.cityBrowseBucketSearch),
  };
}

/**
 * Events were checked before they were stored, and checking hundreds again would delay the first card.
 * Only one that doesn't look as the app writes them gets the full check.
 */
const readEvent = (value: unknown) => (looksChecked(value) ? value : readDestinationEvent(value));

function looksChecked(value: unknown): value is DestinationEvent {
  const event = asRecord<DestinationEvent>(value);
  if (!event?.eid || typeof event.eid !== 'string' || Object.values(event).includes(null)) return false;
  const signals = asRecord(event.urgency_signals);
  return (
    isTextOrAbsent(event.name) &&
    isTextOrAbsent(event.start_date) &&
    isTextOrAbsent(event.start_time) &&
    isTextOrAbsent(event.timezone) &&
    isListOrAbsent(event.images) &&
    isListOrAbsent(event.locations) &&
    isListOrAbsent(signals?.categories) &&
    isListOrAbsent(signals?.messages)
  );
}

const isTextOrAbsent = (value: unknown) => value === undefined || typeof value === 'string';

const isListOrAbsent = (value: unknown) =>
  value === undefined || (Array.isArray(value) && !value.includes(null));

/** JSON loses the class. Only an organizer has a badge flag. */
function readProfile(value: unknown): FeedProfile | undefined {
  const profile = asRecord<OrganizerProfileDTO>(value);
  const id = asTextOrDigits(profile?.id);
  if (!profile || !id) return undefined;
  const picture = asText(profile.profilePictureUrl);
  const name = asText(profile.name) ?? '';
  const relationship = withBothSides(readRelationship(profile.relationship));
  const showBadge = asBoolean(profile.showBadge);
  return showBadge === undefined
    ? new FriendProfileDTO(id, picture, name, relationship, asNumber(profile.createdAt))
    : new OrganizerProfileDTO(
        id,
        picture ?? '',
        name,
        relationship,
        asText(profile.eventName) ?? '',
        showBadge,
      );
}

function readSearch(value: unknown): CityBrowseBucketSearch | undefined {
  const search = asRecord<CityBrowseBucketSearch>(value);
  const searchKey = asText(search?.searchKey);
  return searchKey
    ? { displayTitle: asText(search?.displayTitle) ?? '', searchKey, isActive: false }
    : undefined;
}
