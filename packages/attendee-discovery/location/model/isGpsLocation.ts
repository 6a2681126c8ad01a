/*
 * True only for a record of the gps type, so never for a missing one.
 */
import { LocationType, type QVLocation } from 'attendee-common';

export const isGpsLocation = (location: QVLocation | null | undefined) =>
  location?.location_type === LocationType.gps;
