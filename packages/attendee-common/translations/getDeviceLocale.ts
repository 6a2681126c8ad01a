/*
 * Asks the translation service for its languages, matches them with those of the device and turns
 * the winning tag into a code with an underscore. A failure on the way doesn't reach the caller:
 * it becomes a choice of English, with attributes that say what went wrong. The choice is also
 * logged, on the side.
 */
import { type DeviceLocale, locales } from '../device/locales';
import { DevTrackerClient } from '../devTracker/DevTrackerClient';
import { restoreFetch } from '../userAgent/restoreFetch';
import { codeOf, ENGLISH, type LocaleChoice, matchLocale } from './matchLocale';
import { translationClient } from './TranslationClient';
import { txLanguagesToLocales } from './txLanguagesToLocales';

/** The app's locale code, such as "pt_BR", by the device's languages and those that the service offers. */
export async function getDeviceLocale(): Promise<string> {
  const { label, ...attributes } = await chooseLocale();
  // Not awaited, so a slow log can't delay the locale; logChoice catches its own failures, so no
  // rejection stays unhandled.
  logChoice(label, attributes);
  return codeOf(attributes.selectedLocale);
}

async function chooseLocale(): Promise<LocaleChoice> {
  try {
    restoreFetch();
    const supported = txLanguagesToLocales(await translationClient.getLanguages());
    const device = locales.preferred();
    return {
      ...matchLocale(device, supported),
      ...described(device),
      supportedLocales: supported.join(','),
    };
  } catch (error) {
    // A thrown value may be null or undefined, from which nothing can be destructured.
    const { message, name } = (error ?? {}) as Partial<Error>;
    const { primaryLanguage, deviceLocales } = described(localesOrNone());
    return {
      label: 'locale_error_fallback_to_english',
      selectedLocale: ENGLISH,
      primaryLanguage,
      deviceLocales: deviceLocales || 'unknown',
      supportedLocales: 'unknown',
      errorMessage: message || 'unknown_error',
      errorType: name || 'unknown_error_type',
    };
  }
}

const described = (device: DeviceLocale[]) => ({
  primaryLanguage: device[0]?.languageCode ?? 'unknown',
  deviceLocales: device.map(locale => locale.languageTag).join(','),
});

function localesOrNone() {
  try {
    // This call may be the very one that failed in chooseLocale, so a second failure must not
    // escape from its catch block.
    return locales.preferred();
  } catch {
    return [];
  }
}

async function logChoice(label: string, attributes: Record<string, string>) {
  try {
    await new DevTrackerClient().logAction({ feature: 'i18n', label, attributes });
  } catch (error) {
    console.warn('[i18n] DevTrackerClient not available:', error);
  }
}
