/*
 * Checks which web host getRegionalWebHost picks for a locale, and what it falls back on when the
 * device's locale never comes.
 */
import { settings } from '../settings';
import { getDeviceLocale } from '../translations/getDeviceLocale';
import { translationClient } from '../translations/TranslationClient';
import { getRegionalWebHost } from './getRegionalWebHost';

jest.mock('../translations/getDeviceLocale', () => ({ getDeviceLocale: jest.fn() }));

// The whole locale is tried before the language: es_MX has its own entry, while es_AR falls back
// to es, and pt matches nothing.
it.each([
  ['en_US', settings.webHosts.prod],
  ['en_GB', settings.webHosts.prod],
  ['de', settings.regionalWebHosts.germany],
  ['de_AT', settings.regionalWebHosts.germany],
  ['es_AR', settings.regionalWebHosts.spain],
  ['es_MX', settings.regionalWebHosts.mexico],
  ['pt_BR', settings.regionalWebHosts.brazil],
  ['pt', settings.webHosts.prod],
])('serves %s from %s', async (locale, regionalHost) => {
  jest.mocked(getDeviceLocale).mockResolvedValue(locale);
  expect(await getRegionalWebHost()).toBe(regionalHost);
});

it('goes by the texts in sight when the translation service is silent', async () => {
  // This promise never settles, so the answer can come only from shownLocale.
  jest.mocked(getDeviceLocale).mockReturnValue(new Promise(() => {}));
  jest.spyOn(translationClient, 'shownLocale', 'get').mockReturnValue('de');
  const host = getRegionalWebHost();
  await jest.advanceTimersByTimeAsync(3000);
  expect(await host).toBe(settings.regionalWebHosts.germany);
});
