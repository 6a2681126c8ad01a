/** An id or text from outside as one segment of a path. What would lead to another path is refused. */
export function pathSegment(value: string | number): string {
  const text = String(value);
  if (text === '' || text === '.' || text === '..') throw new Error(`"${text}" cannot stand in a path`);
  return encodeURIComponent(text);
}
