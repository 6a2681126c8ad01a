import { LocationType, phoneTimeZone, type QVLocation, t } from 'attendee-common';

const ONLINE_SLUG = 'online';
let onlineName: string | undefined;

/** Translated on first use, not at import, when the translations may still be loading. */
function getOnlineName() {
  onlineName ??= t('Online Events');
  return onlineName;
}

/** Stands in when no location is known. */
export const DEFAULT_ONLINE_LOCATION: QVLocation = {
  get name() {
    return getOnlineName();
  },
  get timezone() {
    return phoneTimeZone();
  },
  location_type: LocationType.unknown,
};

/** The location of a link whose slug is "online". */
export const DEFAULT_DEEPLINK_ONLINE_LOCATION: QVLocation = {
  get name() {
    return getOnlineName();
  },
  get timezone() {
    return phoneTimeZone();
  },
  location_type: LocationType.deep_link,
  location_slug: ONLINE_SLUG,
};

export function isOnlineLocation(location: QVLocation | null | undefined): boolean {
  if (!location) return false;
  // A stored record may lack its name.
  const name = location.name?.toLowerCase();
  return (
    location.location_slug === ONLINE_SLUG ||
    name === 'online events' ||
    (onlineName !== undefined && name === onlineName.toLowerCase())
  );
}

export const isDeeplinkOnlineLocation = (locationSlug: string) => locationSlug === ONLINE_SLUG;
