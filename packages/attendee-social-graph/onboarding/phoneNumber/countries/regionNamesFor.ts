import { de } from './regionNames/de';
import { en } from './regionNames/en';
import { es } from './regionNames/es';
import { esMX } from './regionNames/esMX';
import { fr } from './regionNames/fr';
import { it } from './regionNames/it';
import { nl } from './regionNames/nl';
import { ptBR } from './regionNames/ptBR';
import { ptPT } from './regionNames/ptPT';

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

/** Functions, so that inline requires load only the table in use. */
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
