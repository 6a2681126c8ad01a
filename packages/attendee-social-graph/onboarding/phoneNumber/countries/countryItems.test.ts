/*
 * Checks what the country picker is built on: making and sorting the items, searching them, and
 * choosing the table of region names. The searches run over the full country list, so each case
 * also proves that no other country matches.
 */
import { getCountries } from 'libphonenumber-js/max';
import { searchCountries, toSortedCountryItemsWithFlag } from './countryItems';
import { regionNamesFor } from './regionNamesFor';

const titles = (items: { title: string }[]) => items.map(({ title }) => title);

it('sorts by name, not by flag, and leaves out codes without a name or calling code', () => {
  // AQ has a name here but no calling code, while FR, in the list below, has a calling code but no
  // name. Both have to drop out.
  const names: Record<string, string> = { AT: 'Österreich', DE: 'Deutschland', PL: 'Polen', AQ: 'Antarktis' };
  const items = toSortedCountryItemsWithFlag(['PL', 'AT', 'AQ', 'FR', 'DE'], {
    locale: 'de',
    of: code => names[code],
  });
  // German sorting puts "Ö" with "O", before "Polen"; comparing plain character codes would put it
  // last.
  expect(titles(items)).toEqual(['🇩🇪 Deutschland (+49)', '🇦🇹 Österreich (+43)', '🇵🇱 Polen (+48)']);
});

it.each([
  ['en_US', '+49', '🇩🇪 Germany (+49)'],
  ['en_US', 'uNiTeD k', '🇬🇧 United Kingdom (+44)'],
  ['en_US', 'turkiye', '🇹🇷 Türkiye (+90)'],
  ['en_US', 'TÜRKİYE', '🇹🇷 Türkiye (+90)'],
  ['en_US', 'Türkıye', '🇹🇷 Türkiye (+90)'],
  ['en_US', 'cote d ivoire', '🇨🇮 Côte d’Ivoire (+225)'],
  ['en_US', 'Trinidad and', '🇹🇹 Trinidad & Tobago (+1)'],
  ['en_US', 'us virgin', '🇻🇮 U.S. Virgin Islands (+1)'],
  ['de_DE', 'Saudi Arabien ', '🇸🇦 Saudi-Arabien (+966)'],
  ['es_MX', 'mexico', '🇲🇽 México (+52)'],
  ['es_MX', 'México', '🇲🇽 México (+52)'],
  ['fr_FR', 'perou', '🇵🇪 Pérou (+51)'],
  ['fr_FR', 'royaume uni', '🇬🇧 Royaume-Uni (+44)'],
  ['pt_BR', 'mexico', '🇲🇽 México (+52)'],
  ['it_IT', 'faer oer', '🇫🇴 Isole Fær Øer (+298)'],
])('finds, in %s, by "%s" only %s', (locale, search, title) => {
  // Titles and search go through the same simplification. Lowercasing "İ" gives an i with a
  // combining dot, which is then removed like an accent, so "TÜRKİYE" ends up as "turkiye".
  const items = toSortedCountryItemsWithFlag(getCountries(), regionNamesFor(locale));
  expect(titles(searchCountries(items, search))).toEqual([title]);
});

it.each([
  ['pt', 'Polónia'],
  ['pt_BR', 'Polônia'],
  ['fr_CA', 'Pologne'],
  ['es_MX', 'Polonia'],
  ['ja', 'Poland'],
])('names every country for the locale %s', (locale, poland) => {
  const names = regionNamesFor(locale);
  // A bare "pt" takes the European table and "pt_BR" the Brazilian one; "ja" has no table and
  // falls back to English.
  expect(names.of('PL')).toBe(poland);
  expect(getCountries().filter(code => !names.of(code))).toEqual([]);
});
