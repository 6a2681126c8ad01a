/** Whether nothing of the HTML could be read: only tags, blanks and encoded no-break spaces. */
export function isHtmlEffectivelyEmpty(html: string | null | undefined): boolean {
  if (!html) return true;
  // No tag ends after the last ">". The expression would look for one from every "<" there.
  const end = html.lastIndexOf('>') + 1;
  const text = html.slice(0, end).replace(/<[^>]*>/g, '') + html.slice(end);
  return text.replace(/&nbsp;|&#160;/gi, '').trim() === '';
}
