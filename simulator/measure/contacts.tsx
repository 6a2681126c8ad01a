/*
 * Sets up a page on which a script can measure the upload of contacts. The script calls
 * prepareContacts and waits for it, then runs syncContacts, which exists only from then on, and
 * reads uploadedContacts.
 */
import './phone';
import { flushSync } from 'react-dom';
import { createRoot } from 'react-dom/client';
import { device } from '../device/Device';
import { host } from '../host';
import { people } from '../services';

declare global {
  interface Window {
    /** Fills the address book of a user whose background sync is due. */
    prepareContacts: (count: number) => Promise<void>;
    syncContacts: () => Promise<void>;
    uploadedContacts: () => number;
  }
}

// Not the fake backend: its work would count as the app's.
const bodies: string[] = [];
// Every request gets the same answer, one timer turn later, so the app still has to wait as it
// would for a network. Only bodies sent to the contacts path are kept.
globalThis.fetch = async (url, init) => {
  if (String(url).includes('/contacts?')) bodies.push(String(init?.body));
  await new Promise(resolve => setTimeout(resolve));
  return Response.json({ synchronizationId: 'sync-1' });
};

window.prepareContacts = async count => {
  host.state.user = people.maya;
  // Alternates two notations: index 0 gives (212) 736-0000 and index 1 gives +1 415 736-0001.
  host.state.contacts = Array.from({ length: count }, (_, index) => ({
    phoneNumbers: [`${index % 2 ? '+1 415' : '(212)'} 736-${String(index).padStart(4, '0')}`],
  }));
  device.setPermission('contacts', 'granted');
  const { lookUpUserId, storage } = await import('attendee-common');
  const { ContactSyncStarter } = await import('./ContactSyncStarter');
  await lookUpUserId();
  await storage.setForSession('HasSyncedOnce', 'true');
  await storage.set('LastSyncedAt', '0');

  // Rendering synchronously also runs the layout effect, so syncContacts is in place when the
  // promise resolves. The component draws nothing, so a detached element will do.
  flushSync(() => createRoot(document.createElement('div')).render(<ContactSyncStarter />));
};

// Adds up all uploads since the page loaded, so a second sync counts on top of the first.
window.uploadedContacts = () => bodies.flatMap(body => JSON.parse(body).contacts).length;
