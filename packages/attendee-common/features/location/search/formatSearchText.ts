interface TextRun {
  text: string;
  /** Whether it was typed. */
  isMatch: boolean;
  /** Its place in the whole text. */
  start: number;
}

/** A suggestion with the typed words set apart: in each of its words, the first of them that occurs there. */
export function formatSearchText(description: string, typed: string): TextRun[] {
  const searched = divideByPunctuationSignsWithoutDeletingThem(typed);
  let start = 0;
  return divideByPunctuationSignsWithoutDeletingThem(description)
    .flatMap(piece => {
      for (const search of searched) {
        const cut = cutAround(piece, search);
        if (cut) return cut.map((text, index) => ({ text, isMatch: index === 1 }));
      }
      return { text: piece, isMatch: false };
    })
    .map(run => {
      start += run.text.length;
      return { ...run, start: start - run.text.length };
    })
    .filter(({ text }) => text !== '');
}

/** Words and the signs between them, each a piece of its own. */
const divideByPunctuationSignsWithoutDeletingThem = (text: string) =>
  text
    .trim()
    .split(/([.,; ])/)
    .filter(piece => piece !== '');

/** The text before the first occurrence of the search, the occurrence as it is written, and the text after it. */
export function cutAround(text: string, search: string): [string, string, string] | undefined {
  const start = lowerCased(text).indexOf(lowerCased(search));
  if (start < 0 || search === '') return undefined;
  const end = start + search.length;
  return [text.slice(0, start), text.slice(start, end), text.slice(end)];
}

/** Keeps the length, which "İ" would change: places in the result are places in the text. */
const lowerCased = (text: string) =>
  text.replace(/./gsu, letter => {
    const small = letter.toLowerCase();
    return small.length === letter.length ? small : letter;
  });
