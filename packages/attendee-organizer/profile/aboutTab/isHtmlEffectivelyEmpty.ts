/** Whether nothing of the HTML could be read: only tags, blanks and encoded no-break spaces. */
export const isHtmlEffectivelyEmpty = (html: string | null | undefined): boolean =>
  !html ||
  html
    .replace(/<[^>]*>/g, '')
    .replace(/&nbsp;|&#160;/gi, '')
    .trim() === '';
