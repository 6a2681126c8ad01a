import './phone';
import { DiscoveryModule } from 'attendee-discovery';
import { host } from '../host';
import { phoneFetch } from '../phone/phoneFetch';
import { backend, destinationEvent, notableEvents } from '../services';
import { mountRoot } from './mountRoot';
import { shown } from './shown';

declare global {
  interface Window {
    /** Starts a new search and shows its first page. */
    openResults: () => Promise<void>;
    /** Scrolls to the end of the list, until it asks for the next page. */
    reachEnd: () => Promise<void>;
    /** Responds with that page, and waits until it shows. */
    addPage: () => Promise<void>;
  }
}

const PAGE_SIZE = 20;

globalThis.fetch = phoneFetch(globalThis.fetch);
new DiscoveryModule().register();

let root: { unmount(): void } | undefined;
let page = 0;
let respond: (() => void) | undefined;

// Every page is alike, so that only the length of the list differs. The fake world has no ten of them.
host.override(
  'HTTPClientBridge',
  'post',
  async (path: string, body: { event_search?: { page_size?: number } }) => {
    if (path.startsWith('promoted')) return [];
    if (!body.event_search?.page_size) return backend.platform('POST', path, body, null);
    page += 1;
    const results = Array.from({ length: PAGE_SIZE }, (_, index) =>
      destinationEvent({ ...notableEvents.plain, id: `${page}-${index}`, title: titleOf(page, index) }),
    );
    if (page > 1) {
      await new Promise<void>(resolve => {
        respond = resolve;
      });
    }
    return { events: { results, pagination: { continuation: `after-${page}` } } };
  },
);

window.openResults = async () => {
  root?.unmount();
  page = 0;
  root = mountRoot('Discovery', { identifier: 'discover', isSearchResults: 'true' });
  await shown(titleOf(1, 0));
};

window.reachEnd = async () => {
  const list = [...document.querySelectorAll('div')].find(
    each => getComputedStyle(each).overflowY === 'auto' && each.scrollHeight > each.clientHeight,
  );
  if (!list) throw new Error('The results have no list');
  while (!respond || list.scrollTop + list.clientHeight < list.scrollHeight - 1) {
    list.scrollTop = list.scrollHeight;
    // Long enough for the list to render the rows there and come to rest.
    await new Promise(resolve => setTimeout(resolve, 200));
  }
};

window.addPage = async () => {
  respond?.();
  respond = undefined;
  await shown(titleOf(page, 0));
  await new Promise(requestAnimationFrame);
};

const titleOf = (page: number, index: number) => `Event ${index} of page ${page}`;
