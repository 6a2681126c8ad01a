/*
 * Builds the record of a guide as the service sends it. guideRecord resolves the guide's event ids
 * against the coming events and hands each event to eventRecord, which adds the prices, the cover
 * and what concerns the viewer. The small helpers at the end bring dates and status names into the
 * form of the response.
 */
import { settings } from 'attendee-common/settings';
import { subDays } from 'date-fns';
import { firstStart } from '../events/calendar';
import { timesOf } from '../events/eventRecord';
import { utcText } from '../events/eventTimes';
import { comingEvents, type ListedEvent } from '../events/listedEvents';
import type { Member } from '../people/members';
import { type FakeGuide, VIDEO_EVENT_IDS } from './guideCatalogue';

/**
 * Decides friendsGoing and isLiked, the only parts of an event's record that differ between
 * readers.
 */
interface Viewer {
  friends: Member[];
  bookmarks: string[];
}

export function guideRecord(guide: FakeGuide, followerCount: number, viewer: Viewer) {
  const { guideId, name, owner, cover, eventIds, daysSinceUpdate, gradient } = guide;
  const coming = comingEvents();
  // An id without a coming event vanishes from the events, because flatMap flattens the empty
  // array to nothing. An id that the guide lists twice gives two records.
  return {
    guideId,
    name,
    status: 'published',
    privacy: 'public',
    owner,
    followerCount,
    collaborators: [],
    followersInNetwork: [],
    coverImage: { type: 'image', mediaUrl: `/pictures/listings/${cover}.svg`, duration: 0 },
    eventsLastAddedAt: withOffset(utcText(subDays(firstStart(), daysSinceUpdate))),
    urls: [
      { type: 'canonical', url: `${settings.webHosts.prod}/guides/${guideId}` },
      { type: 'share', url: `${settings.appLinkHost}/g/${guideId}` },
    ],
    startDate: null,
    endDate: null,
    titleBackgroundGradient: gradient,
    events: eventIds
      .flatMap(id => coming.find(event => event.id === id) ?? [])
      .map(event => eventRecord(event, viewer)),
  };
}

function eventRecord(event: ListedEvent, { friends, bookmarks }: Viewer) {
  const { id, title, summary, venue, currency, ticketClasses, picture, urgency } = event;
  const { start } = timesOf(event);
  // The service counts in hundredths whatever the currency.
  const prices = ticketClasses.map(({ price }) => (currency === 'JPY' ? price * 100 : price));
  // A guide event is free only if its dearest ticket costs nothing. With tickets at 0 and 1500 it
  // is not free, and its range starts at 0.
  return {
    eventId: id,
    name: title,
    summary,
    coverMedia: VIDEO_EVENT_IDS.includes(id)
      ? { type: 'video', mediaUrl: VIDEO, thumbnailUrl: picture?.original, duration: 4000 }
      : { type: 'image', mediaUrl: picture?.original, duration: 0 },
    location: {
      isOnline: !venue,
      name: venue?.name ?? 'Online',
      localizedAddress: venue?.address.localized_address_display,
    },
    ticketPricing: {
      isFree: Math.max(...prices) === 0,
      currencyCode: currency,
      minPriceAmount: Math.min(...prices),
      maxPriceAmount: Math.max(...prices),
    },
    startDateTime: { timeZone: start.timezone, dateLocal: start.local, dateUtc: withOffset(start.utc) },
    friendsGoing: friends.filter(({ attending }) => attending.includes(id)).map(friendRecord),
    statuses: [...(urgency?.categories ?? []), ...(urgency?.messages ?? [])].map(snakeCase),
    isLiked: bookmarks.includes(id),
  };
}

/**
 * Every event with a video cover gets this same video; only the thumbnail is its own.
 */
const VIDEO = '/videos/harbour-lights.webm';

/**
 * Uses the field names of a guide's author, with a fixed account type.
 */
const friendRecord = ({ id, name, photo }: Member) => ({
  profileId: id,
  accountType: 'individual',
  displayName: name,
  imageUrl: photo,
});

/**
 * Turns an ending such as "18:00:00Z" into "18:00:00+0000", which is the same moment in another
 * notation.
 */
const withOffset = (utc: string) => utc.replace('Z', '+0000');

/**
 * "salesEndSoon" becomes "sales_end_soon". Names without capitals pass unchanged.
 */
const snakeCase = (name: string) => name.replace(/[A-Z]/g, letter => `_${letter.toLowerCase()}`);
