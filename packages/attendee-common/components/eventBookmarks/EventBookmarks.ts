import { HostEventSubscribers, hostModules } from '../../host';
import { HostList } from '../../hostList/HostList';
import { asList, asTextOrDigits } from '../../outsideData/readers';

/** The host's event about the saved events; it carries the whole new list. */
export const SET_ALL_BOOKMARKS = 'SET_ALL_BOOKMARKS';

const changes = new HostEventSubscribers('EventBookmarksBridge', SET_ALL_BOOKMARKS);

/** The user's saved events. The host keeps them for all roots and for its own screens. */
export const EventBookmarks = {
  getBookmarks: async (): Promise<readonly string[]> =>
    readIds(await hostModules.EventBookmarksBridge.getBookmarks()),

  /** @param identifier names the container whose root changes the list; empty text for none. */
  addBookmark(eventId: string, identifier: string) {
    hostModules.EventBookmarksBridge.addBookmark(eventId, identifier);
    savedEvents.change(eventId, true);
  },

  removeBookmark(eventId: string, identifier: string) {
    hostModules.EventBookmarksBridge.removeBookmark(eventId, identifier);
    savedEvents.change(eventId, false);
  },

  subscribe: (listener: (change: { identifier: string; bookmarks: readonly string[] }) => void) =>
    changes.subscribe(({ identifier, bookmarks }) => listener({ identifier, bookmarks: readIds(bookmarks) })),
};

/** The list that all roots show. */
export const savedEvents = new HostList(EventBookmarks.getBookmarks);

const readIds = (value: unknown): readonly string[] => asList(value, asTextOrDigits) ?? [];
