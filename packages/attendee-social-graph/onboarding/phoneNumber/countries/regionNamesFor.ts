import de from './regionNames/de.json';
import en from './regionNames/en.json';
import es from './regionNames/es.json';
import esMX from './regionNames/es-MX.json';
import fr from './regionNames/fr.json';
import it from './regionNames/it.json';
import nl from './regionNames/nl.json';
import ptBR from './regionNames/pt-BR.json';
import ptPT from './regionNames/pt-PT.json';

export interface RegionNames {
  locale: string;
  of(regionCode: string): string | undefined;
}

/** For a locale code such as "en_US" or "fr". English for a language that has no table. */
export function regionNamesFor(localeCode: string): RegionNames {
  const tag = localeCode === 'pt' ? 'pt-PT' : localeCode.replace('_', '-');
  const [language = ''] = tag.split('-');
  const locale = [tag, language].find(candidate => TABLES.has(candidate)) ?? 'en';
  const names = TABLES.get(locale)?.();
  return { locale, of: regionCode => names?.[regionCode] };
}

/** Written by scripts/writeRegionNames.mjs. Functions, so that inline requires load only the table in use. */
const TABLES = new Map<string, () => Record<string, string>>([
  ['de', () => de],
  ['en', () => en],
  ['es', () => es],
  ['es-MX', () => esMX],
  ['fr', () => fr],
  ['it', () => it],
  ['nl', () => nl],
  ['pt-BR', () => ptBR],
  ['pt-PT', () => ptPT],
]);
