/** How a location was obtained. */
export const LocationType = {
  gps: 'gps',
  /** By the device's network address. */
  ip: 'ip',
  google_place_selection: 'google_place_selection',
  deep_link: 'deep_link',
  unknown: 'unknown',
} as const;

export type LocationType = (typeof LocationType)[keyof typeof LocationType];

/** A place around which the app finds events, as it is stored and as the platform names its fields. */
export interface QVLocation {
  /** The platform's id. What stands for no real place has none, and can't be stored. */
  place_id?: string;
  name: string;
  location_slug?: string;
  coordinates?: { latitude: number; longitude: number };
  timezone?: string;
  location_type: LocationType;
}
