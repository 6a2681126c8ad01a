import type { QVLocation } from 'attendee-common';

/** Field by field: each of the host's location events delivers a freshly parsed record. */
export const isSameLocation = (a: QVLocation | null, b: QVLocation | null) =>
  a?.place_id === b?.place_id &&
  a?.name === b?.name &&
  a?.location_slug === b?.location_slug &&
  a?.location_type === b?.location_type &&
  a?.timezone === b?.timezone &&
  a?.coordinates?.latitude === b?.coordinates?.latitude &&
  a?.coordinates?.longitude === b?.coordinates?.longitude;
