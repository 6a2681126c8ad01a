import {
  asBoolean,
  asList,
  asNumber,
  asRecord,
  asText,
  asTextOrDigits,
  type EngagementMetadata,
} from 'attendee-common';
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

/** Checked like an event of a response, but with the fields that the app added before it was stored. */
function readEvent(value: unknown): DestinationEvent | undefined {
  const event = readDestinationEvent(value);
  if (!event) return undefined;
  const stored = asRecord<DestinationEvent>(value);
  event.distance = asText(stored?.distance);
  event.engagement_metadata = readEngagementMetadata(stored?.engagement_metadata, event.eid);
  return event;
}

/** Ads are not cached, so there are no ad fields to read. */
function readEngagementMetadata(value: unknown, eventId: string): EngagementMetadata | undefined {
  const metadata = asRecord<EngagementMetadata>(value);
  const absolute_rank = asNumber(metadata?.absolute_rank);
  const rank = asNumber(metadata?.rank);
  const page = asNumber(metadata?.page);
  if (absolute_rank === undefined || rank === undefined || page === undefined) return undefined;
  const urgency_signals = asList(metadata?.urgency_signals, asText) ?? [];
  return { event_id: eventId, absolute_rank, rank, page, urgency_signals };
}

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
