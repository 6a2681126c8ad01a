import { AppRegistry } from 'react-native';
import { device } from '../device/Device';
import { host } from '../host';
import { phoneFetch } from '../phone/phoneFetch';
import { backend, people } from '../services';
import { shown } from './shown';

declare global {
  interface Window {
    /** Signs a person in and loads the app's code. */
    startApp: (person: keyof typeof people) => Promise<void>;
    /** From now on the platform answers no request for orders. */
    silencePlatform: () => void;
    /** Mounts the tickets and unmounts them as soon as the text shows. */
    openTickets: (text: string) => Promise<void>;
    /** Leaves the tickets open until so many orders are stored. */
    storeTickets: (count: number) => Promise<void>;
  }
}

globalThis.simulatedDevice = device;
globalThis.fetch = phoneFetch(globalThis.fetch);
host.state.featureFlags.enable_offline_ticket_access_v2 = true;

window.startApp = async person => {
  host.state.user = people[person];
  host.install();
  const { TicketsModule } = await import('attendee-tickets');
  new TicketsModule().register();
};

window.silencePlatform = () => backend.faults.set('GET /users/me/orders', 'hang');

window.openTickets = async text => {
  const root = mountTickets();
  await shown(text);
  root.unmount();
};

window.storeTickets = async count => {
  // The two lists share the count.
  backend.orders.pageSize = count / 2;
  const { storage } = await import('attendee-common');
  const root = mountTickets();
  const isOrder = (key: string) => /^offlineTickets:v1:\d+:\d+$/.test(key);
  while ((await storage.getAllKeys()).filter(isOrder).length < count) {
    await new Promise(resolve => setTimeout(resolve, 100));
  }
  root.unmount();
};

const mountTickets = () =>
  AppRegistry.runApplication('Tickets', {
    rootTag: document.getElementById('root') as unknown as number,
    initialProps: { identifier: 'tickets' },
  }) as unknown as { unmount(): void };
