/*
 * Checks which parts of a suggestion are set apart for a typed text, with the runs written as one
 * string.
 */
import { formatSearchText } from './formatSearchText';

/** The typed letters stand in brackets. */
const marked = (description: string, typed: string) =>
  formatSearchText(description, typed)
    .map(({ text, isMatch }) => (isMatch ? `[${text}]` : text))
    .join('');

// For "ago, chi" the earlier "ago" wins inside "Chicago", so "chi" is not marked there.
it.each([
  ['los a', 'Los Angeles, CA, USA', '[Los][ ][A]ngeles,[ ]C[A],[ ]US[A]'],
  ['new york', 'New York, NY, USA', '[New][ ][York],[ ]NY,[ ]USA'],
  ['ago, chi', 'Chicago, IL', 'Chic[ago][,][ ]IL'],
  ['stan', 'İstanbul, Türkiye', 'İ[stan]bul, Türkiye'],
  ['   ', 'Chicago, IL', 'Chicago, IL'],
])('sets "%s" apart in "%s"', (typed, description, expected) => {
  expect(marked(description, typed)).toBe(expected);
});
