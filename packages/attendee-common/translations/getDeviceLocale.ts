import { Platform } from 'react-native';
import { type DeviceLocale, locales } from '../device/locales';
import { DevTrackerClient } from '../devTracker/DevTrackerClient';
import { restoreFetch } from '../userAgent/restoreFetch';
import { translationClient } from './TranslationClient';
import { txLanguagesToLocales } from './txLanguagesToLocales';

const ENGLISH = 'en-US';

/** The tag that serves a language whose own region isn't offered. */
const FALLBACKS: Record<string, string | undefined> = {
  de: 'de',
  en: ENGLISH,
  es: 'es-MX',
  fr: 'fr',
  it: 'it',
  nl: 'nl',
  pt: 'pt-BR',
};

/** The app's locale code, such as "pt_BR", by the device's languages and those that the service offers. */
export async function getDeviceLocale(): Promise<string> {
  const { label, ...attributes } = await chooseLocale();
  logChoice(label, attributes);
  return attributes.selectedLocale.replace('-', '_');
}

interface Choice {
  label: string;
  selectedLocale: string;
  [attribute: string]: string;
}

async function chooseLocale(): Promise<Choice> {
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

function matchLocale([primary, ...further]: DeviceLocale[], supported: string[]): Choice {
  const match = (locale: DeviceLocale, rank: 'primary' | 'secondary'): Choice | undefined => {
    const requestedLocale = locale.languageTag;
    if (supported.includes(requestedLocale)) {
      return {
        label: `locale_${rank}_language_exact_match`,
        selectedLocale: requestedLocale,
        requestedLocale,
      };
    }
    const fallbackLocale = FALLBACKS[locale.languageCode];
    if (!fallbackLocale || !supported.includes(fallbackLocale)) return undefined;
    return {
      label: `locale_${rank}_language_fallback`,
      selectedLocale: fallbackLocale,
      requestedLocale,
      fallbackLocale,
    };
  };

  const primaryMatch = primary && match(primary, 'primary');
  if (primaryMatch) return primaryMatch;
  if (Platform.OS === 'android') {
    return { label: 'locale_fallback_to_english_android', selectedLocale: ENGLISH };
  }
  for (const locale of further) {
    const secondaryMatch = match(locale, 'secondary');
    if (secondaryMatch) return { ...secondaryMatch, secondaryLanguage: locale.languageCode };
  }
  return { label: 'locale_fallback_to_english', selectedLocale: ENGLISH };
}

const described = (device: DeviceLocale[]) => ({
  primaryLanguage: device[0]?.languageCode ?? 'unknown',
  deviceLocales: device.map(locale => locale.languageTag).join(','),
});

function localesOrNone() {
  try {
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
