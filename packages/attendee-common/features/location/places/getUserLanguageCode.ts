import { getDeviceLocale } from '../../../translations/getDeviceLocale';
import { translationClient } from '../../../translations/TranslationClient';

/** The place search names languages in its own way. Portuguese has a code for each of two countries only. */
const languageCodes: Record<string, string | undefined> = {
  de_DE: 'de',
  en_US: 'en',
  es_ES: 'es',
  fr_FR: 'fr',
  it_IT: 'it',
  nl_NL: 'nl',
  pt_BR: 'pt-BR',
  pt_PT: 'pt-PT',
  de: 'de',
  en: 'en',
  es: 'es',
  fr: 'fr',
  it: 'it',
  nl: 'nl',
};

/** The language in which the place search is asked: that of the app's texts. */
export async function getUserLanguageCode(): Promise<string> {
  try {
    // Until the translation service has named its languages, `getDeviceLocale` waits for it.
    const locale = translationClient.languages ? await getDeviceLocale() : translationClient.shownLocale;
    const [language = ''] = locale.split('_');
    return languageCodes[locale] ?? languageCodes[language] ?? 'en';
  } catch (error) {
    console.error('Error retrieving device locale in getUserLanguageCode:', error);
    return 'en';
  }
}
