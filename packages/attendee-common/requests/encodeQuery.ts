export type QueryParams = Record<string, string | number | boolean | null | undefined>;

/** A query string without the "?", in the order of the parameters. Null and undefined values are left out. */
export function encodeQuery(params: QueryParams): string {
  return Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
}

/** Appends the parameters to the URL, after those it already has. */
export function withQuery(url: string, params: QueryParams): string {
  const query = encodeQuery(params);
  if (query === '') return url;
  return `${url}${url.includes('?') ? '&' : '?'}${query}`;
}
