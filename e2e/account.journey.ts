import { expect, type Phone, test } from './phone';

test.beforeEach(({ phone }) => phone.start({ probes: true }));

const openProbe = (phone: Phone) => phone.control(simulator => simulator.openRoot('Probe'));
const openSession = (phone: Phone) => phone.control(simulator => simulator.openRoot('SessionProbe'));

test('every mounted root follows the sign-in, the one in sight first', async ({ phone }) => {
  for (let count = 0; count < 3; count++) await openSession(phone);
  await phone.see('Signed in: nobody');
  await watchSignIns(phone);

  await phone.control(simulator => simulator.signIn('maya'));
  await phone.see('Signed in: token-300100');
  await expect.poll(() => followed(phone)).toEqual(['container-3', 'container-1', 'container-2']);

  await phone.control(simulator => simulator.signOut());
  await phone.see('Signed in: nobody');
  await phone.goBack();
  await phone.see('Signed in: nobody');
});

test('nothing of a user is left for the next, though no root that holds it is mounted', async ({ phone }) => {
  await signIn(phone, 'Maya Lindqvist');
  await openProbe(phone);
  await phone.press('Keep something private');
  await phone.see('Stored entry: private');

  await phone.restart();
  await openProbe(phone);
  await phone.see('Stored entry: private');
  await phone.press('Keep something private');
  await phone.see('Shared record: private');
  await phone.goBack();

  await phone.control(simulator => simulator.signOut());
  await signIn(phone, 'Jonas Okafor');
  await openProbe(phone);
  await phone.see('Shared record: none');
  await phone.see('Stored entry: none');
});

async function signIn(phone: Phone, name: string) {
  await phone.control(simulator => simulator.open('/signin'));
  await phone.press(name);
}

/** Notes in which order the containers come to show the user. */
const watchSignIns = ({ page }: Phone) =>
  page.evaluate(() => {
    const seen = new Set<string>();
    Object.assign(window, { seen });
    new MutationObserver(changes => {
      for (const { target } of changes) {
        const container = target.parentElement?.closest<HTMLElement>('[data-container]');
        if (target.textContent?.startsWith('Signed in: token') && container)
          seen.add(container.dataset.container ?? '');
      }
    }).observe(document.body, { subtree: true, characterData: true, childList: true });
  });

const followed = ({ page }: Phone) =>
  page.evaluate(() => [...(window as unknown as { seen: Set<string> }).seen]);
