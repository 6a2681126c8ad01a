// Writes the country picker's names from Node's locale data, because Hermes has no `Intl.DisplayNames`.
// Run it after adding a language (also to regionNamesFor.ts) or updating the phone-number library.
import { writeFileSync } from 'node:fs';
import { getCountries } from 'libphonenumber-js/max';

const LOCALES = ['de', 'en', 'es', 'es-MX', 'fr', 'it', 'nl', 'pt-BR', 'pt-PT'];
const FOLDER = new URL(
  '../packages/attendee-social-graph/onboarding/phoneNumber/countries/regionNames/',
  import.meta.url,
);

for (const locale of LOCALES) {
  const names = new Intl.DisplayNames(locale, { type: 'region', fallback: 'none' });
  const table = Object.fromEntries(getCountries().map(code => [code, names.of(code)]));
  writeFileSync(new URL(`${locale}.json`, FOLDER), `${JSON.stringify(table, null, 2)}\n`);
}
