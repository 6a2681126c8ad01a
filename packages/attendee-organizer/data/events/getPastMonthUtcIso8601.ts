/** A month ago, to the second. March 31 leads to February 31, which is early in March. */
export function getPastMonthUtcIso8601(): string {
  const start = new Date();
  start.setUTCMonth(start.getUTCMonth() - 1);
  return `${start.toISOString().slice(0, 19)}Z`;
}
