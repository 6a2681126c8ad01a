// Use it only inside functions: inline requires then keep it from loading at start.
import { type CountryCode, getCountryCallingCode, isSupportedCountry } from 'libphonenumber-js/max';
import { getFlagEmoji } from './getFlagEmoji';
import type { RegionNames } from './regionNamesFor';

export interface CountryItem {
  id: CountryCode;
  title: string;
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
    .map(({ id, title }) => ({ id, title: `${getFlagEmoji(id)} ${title}` }));
}

export function searchCountries(items: CountryItem[], search: string): CountryItem[] {
  const wanted = simplify(search);
  return items.filter(({ title }) => simplify(title).includes(wanted));
}

/** Many type without accents, and some keyboards lack the letters of a name. */
const simplify = (text: string): string =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replace(/[æøłı’]/g, letter => PLAIN_LETTERS[letter] ?? letter);

/** For what normalizing doesn't take apart. */
const PLAIN_LETTERS: Record<string, string> = { æ: 'ae', ø: 'o', ł: 'l', ı: 'i', '’': "'" };
