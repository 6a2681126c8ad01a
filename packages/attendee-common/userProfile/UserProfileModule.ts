import { HostEventSubscribers, type HostUser, hostModules } from '../host';

const profileEvents = new HostEventSubscribers('UserProfileEventEmitter', 'userProfileEvent');

/** The signed-in user as the host knows them. */
export const UserProfileModule = {
  /** Undefined for a guest. */
  getUser: async (): Promise<HostUser | undefined> =>
    (await hostModules.UserProfileBridge.getUser()) ?? undefined,

  /** Whether the user has contacts in the social graph; null while the host does not know. */
  async hasContacts(): Promise<boolean | null> {
    const answer = await hostModules.UserProfileBridge.hasContacts();
    return answer === null ? null : Boolean(answer);
  },

  async setHasContacts(hasContacts: boolean): Promise<void> {
    await hostModules.UserProfileBridge.setHasContacts(hasContacts);
  },

  subscribe: (callback: (payload: unknown) => void) => profileEvents.subscribe(callback),
};
