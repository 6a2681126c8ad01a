export type QueryParams = Record<string, string | number | boolean | null | undefined>;

/** The parameters as a query, in their order and without a "?". An absent value leaves its parameter out. */
export function encodeQuery(params: QueryParams): string {
  return Object.entries(params)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(String(value))}`)
    .join('&');
}

/** The address with these parameters after those that it has already. */
export function withQuery(address: string, params: QueryParams): string {
  const query = encodeQuery(params);
  if (query === '') return address;
  return `${address}${address.includes('?') ? '&' : '?'}${query}`;
}
