const MAX_LENGTH = 80;
const EXTENSION = '.png';

/** The name of a shared ticket's picture. `sanitized`: the title could not stand in it as it is. */
export function buildTicketShareFilename(title?: string | null): { filename: string; sanitized: boolean } {
  const stem = sanitizeTicketShareTitle(title).replace(/\.png$/i, '');
  const name = stem ? `Quorvia-ticket-${stem}` : 'Quorvia-ticket';
  return {
    filename: name.slice(0, MAX_LENGTH - EXTENSION.length) + EXTENSION,
    sanitized: stem !== (title ?? '').trim(),
  };
}

/** What every file system takes as a part of a name. */
export function sanitizeTicketShareTitle(title?: string | null): string {
  return (
    (title ?? '')
      // biome-ignore lint/suspicious/noControlCharactersInRegex: those are what has to go
      .replace(/[\u0000-\u001f\u007f]/g, ' ')
      .replace(/[\\/:%*?"<>|]/g, '-')
      .replace(/\s+/g, ' ')
      .trim()
      // Looks behind, or a long row of dots inside the title would be read again from each of them.
      .replace(/^\.+|(?<!\.)\.+$/g, '')
  );
}
