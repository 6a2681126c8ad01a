// Use it only inside functions: inline requires then keep it from loading at start.
import { type CountryCode, getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/max';
import { getFlagEmoji } from './getFlagEmoji';
import type { RegionNames } from './regionNamesFor';

export interface CountryItem {
  id: CountryCode;
  title: string;
  /** Made once: on a phone it takes too long for each typed letter. */
  searchText: string;
}

export function toSortedCountryItemsWithFlag(
  codes: readonly string[],
  regionNames: RegionNames,
): CountryItem[] {
  const collator = new Intl.Collator(regionNames.locale);
  return codes
    .flatMap(id => {
      const name = regionNames.of(id);
      return name && isSupportedCountry(id) ? [{ id, title: `${name} (+${getCountryCallingCode(id)})` }] : [];
    })
    .sort((one, other) => collator.compare(one.title, other.title))
    .map(({ id, title }) => ({ id, title: `${getFlagEmoji(id)} ${title}`, searchText: simplify(title) }));
}

export function searchCountries(items: CountryItem[], search: string): CountryItem[] {
  const wanted = simplify(search);
  return items.filter(({ searchText }) => searchText.includes(wanted));
}

/** Many type without accents, hyphens and the like, and some keyboards lack the letters of a name. */
const simplify = (text: string): string =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f.,()]/g, '')
    .replace(/[\s'’-]+/g, ' ')
    .replace(/[æøłı&]/g, letter => PLAIN_LETTERS[letter] ?? letter)
    .trim();

/** For what normalizing doesn't take apart. Only the English names have an "&". */
const PLAIN_LETTERS: Record<string, string> = { æ: 'ae', ø: 'o', ł: 'l', ı: 'i', '&': 'and' };
