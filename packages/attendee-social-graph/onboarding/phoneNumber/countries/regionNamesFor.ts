import regionNames from './regionNames.json';

export interface RegionNames {
  locale: string;
  of(regionCode: string): string | undefined;
}

/** For a locale code such as "en_US" or "fr". English for a language that has no table. */
export function regionNamesFor(localeCode: string): RegionNames {
  const tag = localeCode === 'pt' ? 'pt-PT' : localeCode.replace('_', '-');
  const [language = ''] = tag.split('-');
  const locale = [tag, language].find(candidate => TABLES.has(candidate)) ?? 'en';
  const names = TABLES.get(locale);
  return { locale, of: regionCode => names?.[regionCode] };
}

const TABLES = new Map<string, Record<string, string>>(Object.entries(regionNames));
