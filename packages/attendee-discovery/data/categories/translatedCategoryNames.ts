import { CATEGORY_CATALOGUE, type CatalogueEntry } from './categoryCatalogue';
import { categoryTag, subcategoryTag } from './categoryTags';
import { SUBCATEGORY_CATALOGUE } from './subcategoryCatalogue';

/** The "Other" of School Activities has no translated name. */
const UNTRANSLATED_ID = '20999';

let translatedCategoryNames = new Map<string, string>();

/** Call again when the locale changes. Items made earlier keep their names. */
export function initializeTranslatedCategoryNames(translate: (source: string) => string) {
  const nameOf = ({ name, source }: CatalogueEntry) => translate(source ?? name);
  translatedCategoryNames = new Map([
    ...CATEGORY_CATALOGUE.map(entry => [categoryTag(entry.id), nameOf(entry)] as const),
    ...Object.values(SUBCATEGORY_CATALOGUE)
      .flat()
      .filter(entry => entry.id !== UNTRANSLATED_ID)
      .map(entry => [subcategoryTag(entry.id), nameOf(entry)] as const),
  ]);
}

export const getLocalizedCategoryOrSubCategoryName = (tag: string, fallbackName: string): string =>
  translatedCategoryNames.get(tag) || fallbackName;
