/*
 * Puts a title into sentence case word by word, unless titles are German or the title is a fixed
 * one.
 */
import { areTitlesGerman } from '../../formatting/areTitlesGerman';

/**
 * The word rules would spoil these: "DJ/dance" would become "Dj/dance", and "Independence Day"
 * would lose its second capital.
 */
const FIXED_TITLES = [
  'LGBTQIA+',
  'Nonprofit & NGOs',
  'DJ/dance',
  'EDM/electronic',
  'Senior citizens',
  'Independence Day',
];
/**
 * Needs two characters, so "R&B" stays while a lone "A" inside a title is lowered.
 */
const ACRONYM = /^[A-Z0-9&]{2,}$/;

/** "Food & Drink" becomes "Food & drink". Acronyms and holidays such as "New Year's Eve" keep their capitals. */
export function convertCategoryTitleToSentenceCase(title: string): string {
  if (areTitlesGerman() || FIXED_TITLES.includes(title)) return title;
  const words: string[] = [];
  for (const word of title.split(' ')) words.push(recase(word, words.at(-1)));
  return words.join(' ');
}

function recase(word: string, previous: string | undefined): string {
  if (ACRONYM.test(word)) return word;
  if ((word === 'Day' || word === 'Eve') && previous?.endsWith("'s")) return word;
  if (previous === undefined || word.includes("'s"))
    return word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();
  return word.toLowerCase();
}
