/*
 * Checks which offered language is chosen for the phone's preferred ones, and how the choice is
 * logged. `offered` and `device` stub the two inputs and have to run before `getDeviceLocale`. The
 * result is then checked twice: as the returned code, and as the label and attributes that reached
 * the simulated host.
 */
import { host } from 'simulator/host';
import { locales } from '../device/locales';
import { poseAs } from '../testing';
import { getDeviceLocale } from './getDeviceLocale';
import { translationClient } from './TranslationClient';

const offered = (...codes: string[]) =>
  jest.spyOn(translationClient, 'getLanguages').mockResolvedValue(codes.map(code => ({ code })));

/**
 * The language code is the part before the first hyphen: `zh-Hant-TW` gives `zh`.
 */
const device = (...tags: string[]) =>
  jest
    .spyOn(locales, 'preferred')
    .mockReturnValue(
      tags.map(languageTag => ({ languageTag, languageCode: languageTag.split('-')[0] ?? '' })),
    );

/**
 * Takes the latest call, so that an earlier log entry can't be mistaken for this choice.
 */
const loggedChoice = () => host.callsOf('DevTrackerBridge', 'logAction').at(-1)?.[0];

afterEach(() => jest.restoreAllMocks());

// Tags and codes are lists separated by spaces, in order of preference for the tags. The two rows
// with `zh-Hant fr-CA` differ only in the platform: iOS goes on to the second language and takes
// `fr`, Android goes straight to English. `pt-PT` doesn't settle for `pt_br`, while `en-GB` does
// take `en_US`.
it.each`
  platform     | tags                  | codes                 | code            | label
  ${'ios'}     | ${'pt-BR'}            | ${'en_US pt_BR'}      | ${'pt_BR'}      | ${'locale_primary_language_exact_match'}
  ${'ios'}     | ${'de-AT en-US'}      | ${'de en_US fr'}      | ${'de'}         | ${'locale_primary_language_fallback'}
  ${'ios'}     | ${'en-GB'}            | ${'de en_US fr'}      | ${'en_US'}      | ${'locale_primary_language_fallback'}
  ${'android'} | ${'zh-Hant fr-CA'}    | ${'en_US fr'}         | ${'en_US'}      | ${'locale_fallback_to_english_android'}
  ${'ios'}     | ${'zh-Hant fr-CA'}    | ${'en_US fr'}         | ${'fr'}         | ${'locale_secondary_language_fallback'}
  ${'ios'}     | ${'zh-Hant es-MX fr'} | ${'en_US es_MX fr'}   | ${'es_MX'}      | ${'locale_secondary_language_exact_match'}
  ${'ios'}     | ${'pt-PT'}            | ${'en_US pt_br'}      | ${'en_US'}      | ${'locale_fallback_to_english'}
  ${'ios'}     | ${'zh-Hant-TW'}       | ${'en_US zh_Hant-TW'} | ${'zh_Hant-TW'} | ${'locale_primary_language_exact_match'}
  ${'ios'}     | ${''}                 | ${'en_US'}            | ${'en_US'}      | ${'locale_fallback_to_english'}
`('on $platform with "$tags" of "$codes" takes $code', async ({ platform, tags, codes, code, label }) => {
  poseAs(platform);
  offered(...codes.split(' '));
  // Splitting a text without tags still gives one entry; the filter drops it, so that the phone
  // names no language.
  device(...tags.split(' ').filter(Boolean));

  expect(await getDeviceLocale()).toBe(code);
  expect(loggedChoice()).toMatchObject({ feature: 'i18n', label });
});

it('tells how a further language was matched', async () => {
  offered('en_US', 'fr');
  device('zh-Hant', 'fr-CA');
  await getDeviceLocale();
  expect(loggedChoice()).toEqual({
    feature: 'i18n',
    label: 'locale_secondary_language_fallback',
    attributes: {
      selectedLocale: 'fr',
      requestedLocale: 'fr-CA',
      fallbackLocale: 'fr',
      primaryLanguage: 'zh',
      secondaryLanguage: 'fr',
      deviceLocales: 'zh-Hant,fr-CA',
      supportedLocales: 'en-US,fr',
    },
  });
});

it('is English when the languages cannot be had', async () => {
  jest.spyOn(translationClient, 'getLanguages').mockRejectedValue(new TypeError('Network request failed'));
  device('de-AT');
  expect(await getDeviceLocale()).toBe('en_US');
  // The log writes the locale with a hyphen, although the returned code has an underscore.
  expect(loggedChoice()).toEqual({
    feature: 'i18n',
    label: 'locale_error_fallback_to_english',
    attributes: {
      selectedLocale: 'en-US',
      primaryLanguage: 'de',
      deviceLocales: 'de-AT',
      supportedLocales: 'unknown',
      errorMessage: 'Network request failed',
      errorType: 'TypeError',
    },
  });
});

it('answers although its choice cannot be logged', async () => {
  offered('de');
  device('de');
  const warning = jest.spyOn(console, 'warn').mockReturnValue();
  jest.spyOn(console, 'error').mockReturnValue();
  const failure = new Error('no bridge');
  host.override('DevTrackerBridge', 'logAction', () => Promise.reject(failure));

  expect(await getDeviceLocale()).toBe('de');
  // The log call may fail after the answer is there; advancing by 0 ms lets the pending promise
  // callbacks run before the warning is checked.
  await jest.advanceTimersByTimeAsync(0);
  expect(warning).toHaveBeenCalledWith('[i18n] DevTrackerClient not available:', failure);
});
