/*
 * Checks which language the app's texts appear in, depending on the device's locales, the network
 * and what an earlier start has left on the phone. Locales are set in the simulator before a start
 * or restart, and a text known in each language tells which one was taken.
 */
import { expect, test } from './phone';

test("the app speaks the device's language, also while the service is down", async ({ phone }) => {
  await phone.control(simulator => simulator.setLocales('de-AT'));
  await phone.start({ tab: 'Tickets' });
  await phone.see('Suchst du deine Tickets?');

  // The first start has loaded German, so the restart during the failure can show it from what was
  // kept.
  await phone.control(simulator => simulator.fail('GET /', { status: 503 }));
  await phone.restart();
  await phone.see('Suchst du deine Tickets?');

  // Nothing is kept in a language that is new to the phone.
  await phone.control(simulator => simulator.setLocales('pt-BR'));
  await phone.restart();
  await phone.see('Looking for your tickets?');
  await phone.control(simulator => simulator.mend());
  await phone.restart();
  await phone.see('Procurando seus ingressos?');
});

test("a friend's button is translated, too", async ({ phone }) => {
  await phone.control(simulator => simulator.setLocales('de-AT'));
  await phone.start({ user: 'maya', path: '/profile/following' });
  await expect(phone.screen.getByText('Gefolgt').first()).toBeVisible();
});

test('an app that was first started offline takes the language once the network is there', async ({
  phone,
}) => {
  await phone.control(simulator => {
    simulator.setLocales('de-AT');
    simulator.setOnline(false);
  });
  await phone.start({ tab: 'Tickets' });
  await phone.see('Looking for your tickets?');
  await phone.control(simulator => simulator.setOnline(true));
  // No restart comes in between: the running app has to change its texts by itself.
  await phone.see('Suchst du deine Tickets?');
});

test('only iOS looks at further languages when the first is not offered', async ({ phone }) => {
  const onIos = phone.platform === 'ios';
  // Finnish is the language that is not offered, Canadian French the one that is. iOS moves on to
  // the second, Android ends in English.
  await phone.control(simulator => simulator.setLocales('fi-FI', 'fr-CA'));
  await phone.start({ tab: 'Tickets' });
  // callsOf gives one list of arguments per call, hence the array around the expected object.
  // Other actions may be logged before or after it.
  await expect
    .poll(() => phone.control(({ host }) => host.callsOf('DevTrackerBridge', 'logAction')))
    .toContainEqual([
      expect.objectContaining({
        label: onIos ? 'locale_secondary_language_fallback' : 'locale_fallback_to_english_android',
      }),
    ]);
  await phone.see(onIos ? 'Vous cherchez vos billets ?' : 'Looking for your tickets?');
});
