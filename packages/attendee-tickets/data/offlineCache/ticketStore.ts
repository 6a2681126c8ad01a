import { onSessionChange, storage } from 'attendee-common';

const unwritten = new Map<string, string>();
onSessionChange(() => unwritten.clear());

/**
 * The phone's storage, as far as tickets use it. What can't be written, on a full phone for example, stays at hand while
 * the app runs, so that no older copy takes its place.
 */
export const ticketStore: Pick<
  typeof storage,
  'getAllKeys' | 'get' | 'multiGet' | 'multiSet' | 'multiRemove'
> = {
  getAllKeys: async () => [...new Set([...(await storage.getAllKeys()), ...unwritten.keys()])],

  get: async key => unwritten.get(key) ?? storage.get(key),

  multiGet: async keys =>
    (await storage.multiGet(keys)).map(([key, text]) => [key, unwritten.get(key) ?? text]),

  async multiSet(entries, lifetime) {
    for (const [key, text] of entries) unwritten.set(key, text);
    await storage.multiSet(entries, lifetime);
    for (const [key, text] of entries) if (unwritten.get(key) === text) unwritten.delete(key);
  },

  multiRemove(keys) {
    for (const key of keys) unwritten.delete(key);
    return storage.multiRemove(keys);
  },
};
