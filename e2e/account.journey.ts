import { expect, type Phone, test } from './phone';

test('every mounted root follows the sign-in, the one in sight first', async ({ phone }) => {
  await phone.see('Signed out');
  await phone.tapTab('Tickets');
  await phone.see('Signed out');
  await phone.tapTab('Saved');
  await phone.see('In view');
  await watchSignedIn(phone);

  await phone.control(simulator => simulator.signIn('maya'));
  await phone.see('Signed in');
  await expect.poll(() => signedIn(phone)).toEqual(['saved-tab', 'home-tab', 'tickets-tab']);

  await phone.control(simulator => simulator.signOut());
  await phone.see('Signed out');
  await phone.tapTab('Discover');
  await phone.see('Signed out');
});

test('nothing of a user is left for the next, though no root that holds it is mounted', async ({ phone }) => {
  const openProbe = () => phone.control(simulator => simulator.openRoot('Probe'));
  await phone.openPath('/signin');
  await phone.press('Maya Lindqvist');
  await openProbe();
  await phone.press('Keep something private');
  await phone.see('Stored entry: private');

  await phone.restart();
  await phone.see('Signed in');
  await openProbe();
  await phone.see('Stored entry: private');
  await phone.press('Keep something private');
  await phone.see('Shared record: private');
  await phone.goBack();

  await phone.control(simulator => simulator.signOut());
  await phone.see('Signed out');
  await phone.openPath('/signin');
  await phone.press('Jonas Okafor');
  await phone.see('Signed in');
  await openProbe();
  await phone.see('Shared record: none');
  await phone.see('Stored entry: none');
});

/** Notes in which order the containers come to say so. */
const watchSignedIn = ({ page }: Phone) =>
  page.evaluate(() => {
    const seen = new Set<string>();
    Object.assign(window, { seen });
    new MutationObserver(changes => {
      for (const { target } of changes) {
        const container = target.parentElement?.closest<HTMLElement>('[data-container]');
        if (target.textContent === 'Signed in' && container) seen.add(container.dataset.container ?? '');
      }
    }).observe(document.body, { subtree: true, characterData: true, childList: true });
  });

const signedIn = ({ page }: Phone) =>
  page.evaluate(() => [...(window as unknown as { seen: Set<string> }).seen]);
