/*
 * Turns an untyped response into the guide model, so that later code can rely on the declared
 * types. Validation decides whether a guide or event is kept at all; after that, known fields are
 * copied one by one and narrowed. Entry readers return undefined for what they can't use, and
 * asList leaves those entries out.
 */
import { asBoolean, asList, asNumber, asRecord, asText, required } from 'attendee-common';
import { CoverMediaType, UrgencyStatusSignal } from './constants';
import type { CoverMedia, Guide, GuideEvent, GuidesPage } from './Guide';
import { readProfile } from './readProfile';
import { guideEventIsValid, guideIsValid } from './validation';

/** The valid guides of a response. Throws if it has no list at all. */
export function readGuidesPage(value: unknown): GuidesPage {
  const page = asRecord<GuidesPage>(value);
  // A missing list is an error, but a list whose guides are all invalid gives an empty page.
  const items = required(asList(page?.items, readGuide), 'items');
  // pageSize counts the guides kept: 3 received with 1 invalid gives 2. A totalSize from the
  // server isn't reduced in the same way, so the pages may add up to less.
  return { items, pageSize: items.length, totalSize: asNumber(page?.totalSize) ?? items.length };
}

/** Undefined for an invalid guide. Invalid events are left out, and so are fields of the wrong type. */
export function readGuide(value: unknown): Guide | undefined {
  if (!guideIsValid(value)) return undefined;
  // The check above has established that this is a record; {} is there for the type.
  const guide = asRecord<Guide>(value) ?? {};
  // The id may have arrived as a number, and String turns 7 into "7". Unreadable events become an
  // empty list, whereas the optional lists stay undefined.
  return {
    guideId: String(guide.guideId),
    name: String(guide.name),
    status: asText(guide.status),
    events: asList(guide.events, readEvent) ?? [],
    owner: readProfile(guide.owner) ?? {},
    followerCount: asNumber(guide.followerCount) ?? 0,
    collaborators: asList(guide.collaborators, readProfile),
    privacy: asText(guide.privacy),
    coverImage: readMedia(guide.coverImage),
    eventsLastAddedAt: asText(guide.eventsLastAddedAt),
    followersInNetwork: asList(guide.followersInNetwork, readProfile),
    urls: asList(guide.urls, readUrl),
    startDate: asText(guide.startDate) ?? null,
    endDate: asText(guide.endDate) ?? null,
    titleBackgroundGradient: readGradient(guide.titleBackgroundGradient),
  };
}

/**
 * An invalid event costs the guide just that event. Location, pricing and start have to be
 * records, but their parts may be missing, so users of the model must cope with an undefined price
 * or date.
 */
function readEvent(value: unknown): GuideEvent | undefined {
  if (!guideEventIsValid(value)) return undefined;
  const event = asRecord<GuideEvent>(value) ?? {};
  const location = asRecord(event.location);
  const pricing = asRecord(event.ticketPricing);
  const start = asRecord(event.startDateTime);
  return {
    eventId: String(event.eventId),
    name: String(event.name),
    summary: asText(event.summary),
    coverMedia: readMedia(event.coverMedia),
    location: {
      isOnline: asBoolean(location?.isOnline),
      name: asText(location?.name),
      localizedAddress: asText(location?.localizedAddress),
    },
    ticketPricing: {
      isFree: asBoolean(pricing?.isFree),
      currencyCode: asText(pricing?.currencyCode),
      minPriceAmount: asNumber(pricing?.minPriceAmount),
      maxPriceAmount: asNumber(pricing?.maxPriceAmount),
    },
    startDateTime: {
      timeZone: asText(start?.timeZone),
      dateLocal: asText(start?.dateLocal),
      dateUtc: asText(start?.dateUtc),
    },
    friendsGoing: asList(event.friendsGoing, readProfile),
    statuses: asList(event.statuses, status => SIGNALS.find(signal => signal === status)),
    isLiked: asBoolean(event.isLiked),
  };
}

/**
 * Searching these lists gives a known value or undefined, so ["odd", "new"] is read as ["new"].
 */
const SIGNALS = Object.values(UrgencyStatusSignal);
const MEDIA_TYPES = Object.values(CoverMediaType);

/**
 * Media of an unknown type is kept, with its type undefined. Both callers have had mediaUrl
 * checked by validation first.
 */
function readMedia(value: unknown): CoverMedia {
  const media = asRecord<CoverMedia>(value);
  return {
    type: MEDIA_TYPES.find(type => type === media?.type),
    mediaUrl: asText(media?.mediaUrl) ?? '',
    thumbnailUrl: asText(media?.thumbnailUrl),
    duration: asNumber(media?.duration),
  };
}

function readUrl(value: unknown) {
  const type = asText(asRecord(value)?.type);
  const url = asText(asRecord(value)?.url);
  return type && url ? { type, url } : undefined;
}

/**
 * Both colours are needed: with a startColor of 3, the whole gradient is dropped.
 */
function readGradient(value: unknown) {
  const startColor = asText(asRecord(value)?.startColor);
  const endColor = asText(asRecord(value)?.endColor);
  return startColor && endColor ? { startColor, endColor } : undefined;
}
