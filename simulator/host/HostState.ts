import type { HostPlace, HostUser } from 'attendee-common/host';

export interface SimulatedUser extends HostUser {
  token: string;
  hasContacts: boolean | null;
}

export interface HostState {
  environmentName: string;
  buildVariant: string;
  user: SimulatedUser | null;
  bookmarks: string[];
  followedOrganizers: string[];
  place: HostPlace | null;
  notificationsAllowed: boolean;
  featureFlags: Record<string, boolean>;
  experiments: Record<string, Record<string, unknown>>;
}

export const initialHostState = (): HostState => ({
  environmentName: 'qa',
  buildVariant: 'debug',
  user: null,
  bookmarks: [],
  followedOrganizers: [],
  place: null,
  notificationsAllowed: true,
  featureFlags: {},
  experiments: {},
});
