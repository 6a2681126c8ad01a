/** A count as the header shows it: nothing below 10, thousands as "1.1K", and "999K" at most. */
export function toStatString(count: number | null | undefined): string | undefined {
  if (count === undefined || count === null || count < 10) return undefined;
  if (count < 1000) return String(count);
  if (count >= 999_000) return '999K';
  return `${(count / 1000).toFixed(count % 1000 < 100 ? 0 : 1)}K`;
}
