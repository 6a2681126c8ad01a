/*
 * Describes the whole state of the simulated phone as one plain object and builds its starting
 * value. SimulatedHost puts a new object in place at each reset, so read it through the host
 * instead of keeping a reference. The bookmarks and followed organizers at the top level are those
 * of the present session; signing out files them in the accounts under the user's id and empties
 * them here.
 */
import type { DeviceContact, HostPlace, HostUser } from 'attendee-common/host';
import { type HostAccount, homeCity } from '../services';

export interface SimulatedUser extends HostUser {
  token: string;
  /**
   * A sign-in that leaves this out gets false.
   */
  hasContacts: boolean | null;
}

export interface HostState {
  environmentName: string;
  buildVariant: string;
  userAgent: string;
  stableId: string;
  user: SimulatedUser | null;
  bookmarks: string[];
  followedOrganizers: string[];
  /** What the host keeps of each user who has signed out, by user id. */
  accounts: Record<string, HostAccount>;
  place: HostPlace | null;
  contacts: DeviceContact[];
  notificationsAllowed: boolean;
  /** Whether the next start begins with the onboarding. */
  isFirstRun: boolean;
  canShowAnnouncement: boolean;
  hasSurvey: boolean;
  developerSettings: boolean;
  featureFlags: Record<string, boolean>;
  experiments: Record<string, Record<string, unknown>>;
}

/**
 * A function, because a reset needs new objects: sign-outs write into accounts in place, and a
 * shared constant would carry them over.
 */
export const initialHostState = (): HostState => ({
  environmentName: 'qa',
  buildVariant: 'debug',
  userAgent: 'QuorviaAttendee/9.1 simulator/1',
  stableId: 'simulated-device',
  user: null,
  bookmarks: [],
  followedOrganizers: [],
  accounts: {},
  place: {
    id: homeCity.id,
    name: homeCity.name,
    latitude: String(homeCity.latitude),
    longitude: String(homeCity.longitude),
    locationSlug: homeCity.slug,
    timezone: homeCity.zone,
    locationType: 'google_place_selection',
  },
  contacts: [
    { phoneNumbers: ['(415) 555-0132'] },
    { phoneNumbers: ['+44 20 7946 0958', '020 7946 0959'] },
    { phoneNumbers: [] },
    // Members: Lena (twice), Oskar, Hana and Yusuf.
    { phoneNumbers: ['(212) 555-0110', '+1 212 555 0110'] },
    { phoneNumbers: ['212-555-0115'] },
    { phoneNumbers: ['+12125550120'] },
    { phoneNumbers: ['212.555.0121'] },
  ],
  notificationsAllowed: true,
  isFirstRun: false,
  canShowAnnouncement: false,
  hasSurvey: false,
  developerSettings: false,
  featureFlags: {},
  experiments: {},
});
