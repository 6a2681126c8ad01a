import { getCountries } from 'libphonenumber-js/max';
import { searchCountries, toSortedCountryItemsWithFlag } from './countryItems';
import { regionNamesFor } from './regionNamesFor';

const titles = (items: { title: string }[]) => items.map(({ title }) => title);

it('sorts by name, not by flag, and leaves out codes without a name or calling code', () => {
  const names: Record<string, string> = { AT: 'Österreich', DE: 'Deutschland', PL: 'Polen', AQ: 'Antarktis' };
  const items = toSortedCountryItemsWithFlag(['PL', 'AT', 'AQ', 'FR', 'DE'], {
    locale: 'de',
    of: code => names[code],
  });
  expect(titles(items)).toEqual(['🇩🇪 Deutschland (+49)', '🇦🇹 Österreich (+43)', '🇵🇱 Polen (+48)']);
});

it.each(['+44', 'uNiTeD k'])('finds the United Kingdom by "%s"', search => {
  const items = toSortedCountryItemsWithFlag(['US', 'GB', 'DE'], regionNamesFor('en_US'));
  expect(titles(searchCountries(items, search))).toEqual(['🇬🇧 United Kingdom (+44)']);
});

it.each([
  ['pt', 'Polónia'],
  ['pt_BR', 'Polônia'],
  ['fr_CA', 'Pologne'],
  ['es_MX', 'Polonia'],
  ['ja', 'Poland'],
])('names every country for the locale %s', (locale, poland) => {
  const names = regionNamesFor(locale);
  expect(names.of('PL')).toBe(poland);
  expect(getCountries().filter(code => !names.of(code))).toEqual([]);
});
