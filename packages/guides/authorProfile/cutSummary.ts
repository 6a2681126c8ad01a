const MAX_LENGTH = 186;

/** At most 186 UTF-16 code units. An emoji that doesn't fit whole is left out. */
export function cutSummary(summary: string): string {
  if (summary.length <= MAX_LENGTH) return summary;
  let length = 0;
  for (const character of summary.match(CHARACTER) ?? []) {
    if (length + character.length > MAX_LENGTH) break;
    length += character.length;
  }
  return summary.slice(0, length);
}

/** A flag, or a code point with its modifiers and whatever is joined to it. Hermes has no `Intl.Segmenter`. */
const CHARACTER =
  /[\u{1F1E6}-\u{1F1FF}]{2}|.(?:\uFE0F|\u20E3|[\u{1F3FB}-\u{1F3FF}]|[\u{E0020}-\u{E007F}]|\u200D.)*/gsu;
