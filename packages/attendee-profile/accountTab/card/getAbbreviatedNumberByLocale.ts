/** 1,234 as "1.2k" or "1,2k". Cut, not rounded; iOS has no compact notation of its own. */
export function getAbbreviatedNumberByLocale(count: number, locale?: string): string {
  if (count < 1000) return String(count);
  if (count >= 1_000_000_000) return '999M+';
  const { format } = new Intl.NumberFormat(locale);
  return count < 1_000_000
    ? `${format(Math.floor(count / 100) / 10)}k`
    : `${format(Math.floor(count / 1_000_000))}M`;
}
