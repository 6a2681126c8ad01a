import './phone';
import { GuidesModule } from 'guides';
import { phoneFetch } from '../phone/phoneFetch';
import { guideCatalogue } from '../services';
import { guideRecord } from '../services/guides/guideRecord';
import { mountRoot } from './mountRoot';
import { shown } from './shown';

declare global {
  interface Window {
    /** Opens a guide that the app has not seen yet, and holds back the response. */
    requestGuide: (eventCount: number) => Promise<void>;
    /** Responds, and marks that moment and the one at which the first event shows in the page's trace. */
    showFirstEvent: () => Promise<void>;
  }
}

const record = guideRecord(guideCatalogue.everything, 0, { friends: [], bookmarks: [] });
if (record.events.length !== 200) throw new Error(`The long guide has ${record.events.length} events`);

let root: { unmount(): void } | undefined;
let opened = 0;
let response = Promise.withResolvers<Response>();
let body = '';

const fetchOthers = phoneFetch(globalThis.fetch);
globalThis.fetch = (input, init) =>
  String(input).includes('/api/guide/') ? response.promise : fetchOthers(input, init);
new GuidesModule().register();

window.requestGuide = async eventCount => {
  root?.unmount();
  opened += 1;
  const guideId = `guide-${opened}`;
  body = JSON.stringify({ ...record, guideId, events: record.events.slice(0, eventCount) });
  response = Promise.withResolvers();
  root = mountRoot('Guides', { identifier: 'guides', guideId });
  // Long enough for the skeletons to show and the screen's other loads to end.
  await new Promise(resolve => setTimeout(resolve, 200));
};

window.showFirstEvent = async () => {
  const isShown = shown(record.events[0]?.name ?? '');
  const received = new Response(body);
  console.timeStamp('response');
  response.resolve(received);
  await isShown;
  console.timeStamp('first event');
};
