import { Platform } from 'react-native';
import type { DeviceLocale } from '../device/locales';

export interface LocaleChoice {
  label: string;
  selectedLocale: string;
  [attribute: string]: string;
}

/** The offered tag that serves a phone with these languages, and how it was found. */
export function matchLocale([primary, ...further]: DeviceLocale[], supported: string[]): LocaleChoice {
  const match = (locale: DeviceLocale, rank: 'primary' | 'secondary'): LocaleChoice | undefined => {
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

/** The service's name for a tag: "pt-BR" is "pt_BR". */
export const codeOf = (tag: string) => tag.replace('-', '_');

export const ENGLISH = 'en-US';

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
