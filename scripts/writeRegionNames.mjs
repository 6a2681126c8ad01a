// Writes the country picker's names from Node's locale data, because Hermes has no `Intl.DisplayNames`.
// Run it after adding a language or updating the phone-number library.
import { writeFileSync } from 'node:fs';
import { getCountries } from 'libphonenumber-js/max';

const LOCALES = ['de', 'en', 'es', 'es-MX', 'fr', 'it', 'nl', 'pt-BR', 'pt-PT'];
const FILE = new URL(
  '../packages/attendee-social-graph/onboarding/phoneNumber/countries/regionNames.json',
  import.meta.url,
);

const tables = LOCALES.map(locale => {
  const names = new Intl.DisplayNames(locale, { type: 'region', fallback: 'none' });
  return [locale, Object.fromEntries(getCountries().map(code => [code, names.of(code)]))];
});
writeFileSync(FILE, `${JSON.stringify(Object.fromEntries(tables), null, 2)}\n`);
