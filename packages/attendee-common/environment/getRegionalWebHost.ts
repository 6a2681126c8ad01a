import { settings } from '../settings';
import { getTextLocale } from '../translations/getTextLocale';

/** The production web host whose catalogues are in the language of the app's texts. */
export async function getRegionalWebHost(): Promise<string> {
  const locale = await getTextLocale();
  const [language = ''] = locale.split('_');
  const region = REGIONS[locale] ?? REGIONS[language];
  return region ? settings.regionalWebHosts[region] : settings.webHosts.prod;
}

/** By the whole locale or the language alone. Portuguese has no host of its own without a country. */
const REGIONS: Record<string, keyof typeof settings.regionalWebHosts | undefined> = {
  de: 'germany',
  es: 'spain',
  es_MX: 'mexico',
  fr: 'france',
  it: 'italy',
  nl: 'netherlands',
  pt_BR: 'brazil',
  pt_PT: 'portugal',
};
