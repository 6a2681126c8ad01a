import './phone';
import { AppRegistry } from 'react-native';
import { host } from '../host';
import { phoneFetch } from '../phone/phoneFetch';
import { backend, people } from '../services';
import { feedEventsOf, titleOf } from './feedEvents';
import { mountRoot } from './mountRoot';
import { shown } from './shown';

declare global {
  interface Window {
    /** Signs a person without friends in and loads the app's code. */
    startDiscover: () => Promise<void>;
    /** Leaves Discover open until a feed of so many events is cached. */
    cacheFeed: (count: number) => Promise<void>;
    /** Shows the first card of the cached feed, while the platform sends no fresh one, or of a bare list. */
    openFeed: (root: 'Discovery' | 'BareFeed') => Promise<void>;
    /** Scrolls from the first card to the last, a step in every frame. */
    scrollFeed: (count: number) => Promise<void>;
    closeFeed: () => void;
  }
}

const SCROLL_STEP = 300;

globalThis.fetch = phoneFetch(globalThis.fetch);
host.state.featureFlags = { enable_feed_cache: true, enable_holistic_bucket_fetch: false };

let root: { unmount(): void } | undefined;
let respond = (): Promise<unknown> => new Promise(() => {});

window.startDiscover = async () => {
  host.state.user = people.noor;
  for (const method of ['get', 'post'] as const) {
    host.override('HTTPClientBridge', method, async (path: string, data: Record<string, unknown>) => {
      if (path.includes('organizers_you_follow') || path.includes('city-browse')) return { buckets: [] };
      if (path.includes('/recommendations/')) return respond();
      return backend.platform(method === 'get' ? 'GET' : 'POST', path, data, null);
    });
  }
  const [{ DiscoveryModule }, { BareFeed }] = await Promise.all([
    import('attendee-discovery'),
    import('./BareFeed'),
  ]);
  new DiscoveryModule().register();
  AppRegistry.registerComponent('BareFeed', () => BareFeed);
};

window.cacheFeed = async count => {
  const { storage } = await import('attendee-common');
  respond = async () => ({ buckets: [{ key: 'all_top_recs', type: 'event', events: feedEventsOf(count) }] });
  await window.openFeed('Discovery');
  while (!(await storage.get('FEED_CACHED_AUTHENTICATED'))?.includes(titleOf(count - 1))) {
    await new Promise(resolve => setTimeout(resolve, 100));
  }
  window.closeFeed();
};

window.openFeed = async name => {
  root = mountRoot(name, { identifier: 'discover' });
  await shown(titleOf(0));
};

window.scrollFeed = async count => {
  const list = document.querySelector('[data-testid="feed-section-list"]');
  if (!list) throw new Error('The feed has no list');
  let isAtLastCard = false;
  shown(titleOf(count - 1)).then(() => {
    isAtLastCard = true;
  });
  while (!isAtLastCard) {
    list.scrollTop += SCROLL_STEP;
    await new Promise(requestAnimationFrame);
  }
};

window.closeFeed = () => root?.unmount();
