import './phone';
import { host } from '../host';
import { phoneFetch } from '../phone/phoneFetch';
import { backend, type OrderRecord, people } from '../services';
import { mountRoot } from './mountRoot';
import { shown } from './shown';

declare global {
  interface Window {
    /** Signs a person in and loads the app's code. */
    startApp: (person: keyof typeof people) => Promise<void>;
    /** From now on the platform answers no request for orders. */
    silencePlatform: () => void;
    /** Mounts the tickets and unmounts them as soon as the text shows. */
    openTickets: (text: string) => Promise<void>;
    /** Leaves the tickets open until so many of each list are stored. */
    storeTickets: (stored: { upcoming: number; past: number }) => Promise<void>;
  }
}

globalThis.fetch = phoneFetch(globalThis.fetch);
host.state.featureFlags.enable_offline_ticket_access_v2 = true;

window.startApp = async person => {
  host.state.user = people[person];
  const { TicketsModule } = await import('attendee-tickets');
  new TicketsModule().register();
};

window.silencePlatform = () => backend.faults.set('GET /users/me/orders', 'hang');

window.openTickets = async text => {
  console.timeStamp('open');
  const root = mountTickets();
  await shown(text);
  console.timeStamp('shown');
  root.unmount();
};

window.storeTickets = async ({ upcoming, past }) => {
  const { id: userId } = people.viktor;
  const hasEnded = (order: OrderRecord) => Date.parse(order.event?.end?.utc ?? '') < Date.now();
  const orders = backend.orders.ofUser(userId);
  const surplus = [
    ...orders.filter(order => !hasEnded(order)).slice(upcoming),
    ...orders.filter(hasEnded).slice(past),
  ];
  for (const { id } of surplus) backend.orders.withdraw(userId, id);
  backend.orders.pageSize = upcoming + past;
  const { storage } = await import('attendee-common');
  const root = mountTickets();
  // Orders that the legacy flow has saved are moved before the list itself is there.
  const areStored = (keys: string[]) =>
    keys.filter(key => /^offlineTickets:v1:\d+:\d+$/.test(key)).length === upcoming + past &&
    keys.some(key => key.endsWith('orders_pagination:upcoming')) &&
    !keys.some(key => /Tickets\.Order|order_/.test(key));
  while (!areStored(await storage.getAllKeys())) await new Promise(resolve => setTimeout(resolve, 100));
  root.unmount();
};

const mountTickets = () => mountRoot('Tickets', { identifier: 'tickets' });
