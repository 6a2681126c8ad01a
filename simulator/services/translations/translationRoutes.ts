/*
 * Serves the offered languages and the translated texts of one language. Each row of the text
 * table holds its translations in the order of translatedLocales, so the position of a locale
 * there picks the column for every text.
 */
import type { Routes } from '../backend/routes';
import { ServiceError } from '../backend/ServiceError';
import { contextsOfTexts, translatedLocales, translatedTexts } from './translatedTexts';

const SOURCE_LOCALE = 'en_US';

export const translationRoutes: Routes = {
  'GET /languages': () => ({
    data: [SOURCE_LOCALE, ...translatedLocales].map(code => ({
      code,
      name: code,
      localized_name: code,
      rtl: false,
    })),
    meta: { source_lang_code: SOURCE_LOCALE },
  }),
  'GET /content/:locale': ({ params }) => {
    if (params.locale === SOURCE_LOCALE) return { data: {} };
    const column = translatedLocales.indexOf(params.locale ?? '');
    if (column < 0) throw new ServiceError(404, 'This language is not offered');
    return { data: Object.fromEntries(delivered(column)) };
  },
};

/**
 * A text with the context 'menu' is delivered twice, as 'Open' and as 'Open::menu', with the same
 * translation under both keys.
 */
const delivered = (column: number) =>
  Object.entries(translatedTexts).flatMap(([text, translations]) => {
    const contexts = contextsOfTexts[text] ?? [];
    const keys = [text, ...contexts.map(context => `${text}::${context}`)];
    return keys.map(key => [key, { string: translations[column] }] as const);
  });
