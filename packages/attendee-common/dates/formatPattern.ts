import { format } from 'date-fns/format';
import type { Locale } from 'date-fns/locale';
import { de } from 'date-fns/locale/de';
import { enAU } from 'date-fns/locale/en-AU';
import { enGB } from 'date-fns/locale/en-GB';
import { enNZ } from 'date-fns/locale/en-NZ';
import { enUS } from 'date-fns/locale/en-US';
import { es } from 'date-fns/locale/es';
import { fr } from 'date-fns/locale/fr';
import { it } from 'date-fns/locale/it';
import { nl } from 'date-fns/locale/nl';
import { nlBE } from 'date-fns/locale/nl-BE';
import { pt } from 'date-fns/locale/pt';
import { ptBR } from 'date-fns/locale/pt-BR';
import { sv } from 'date-fns/locale/sv';
import { USER_CURRENT_LOCALE } from './deviceValues';

/** The date's own fields in a pattern like "MMMM d, yyyy", with the names of the language. */
export const formatPattern = (date: Date, pattern: string, language?: string): string =>
  format(date, pattern, { locale: dateLocale(language) });

/** Month names, weekdays and day periods for a language such as "pt_BR" or "pt-BR"; US English for any unknown. */
export function dateLocale(language = USER_CURRENT_LOCALE): Locale {
  const code = language.slice(0, 2);
  const region = language.slice(3, 5);
  const locale = (LOCALES[code + region] ?? LOCALES[code] ?? LOCALES.en)();
  if (!needsAmAndPm(language)) return locale;
  return { ...locale, localize: { ...locale.localize, dayPeriod: enUS.localize.dayPeriod } };
}

/** "12:00 vorm." in German and "12:00 fm" in Swedish are midnight, but people read them as noon. */
export const needsAmAndPm = (language: string) => ['de', 'sv'].includes(language.slice(0, 2));

/** Functions, so that a phone loads only the language that it shows. */
const LOCALES: { en: () => Locale } & Record<string, (() => Locale) | undefined> = {
  en: () => enUS,
  enAU: () => enAU,
  enNZ: () => enNZ,
  enIE: () => enGB,
  enSG: () => enGB,
  enHK: () => enGB,
  enDK: () => enGB,
  enFI: () => enGB,
  enGB: () => enGB,
  de: () => de,
  es: () => es,
  fr: () => fr,
  it: () => it,
  nl: () => nl,
  nlBE: () => nlBE,
  pt: () => pt,
  ptBR: () => ptBR,
  sv: () => sv,
};
