/** Encodes an untrusted value as one path segment. Throws for values that would change the path. */
export function pathSegment(value: string | number): string {
  const text = String(value);
  if (text === '' || text === '.' || text === '..') throw new Error(`"${text}" cannot stand in a path`);
  return encodeURIComponent(text);
}
