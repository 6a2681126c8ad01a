/** Paths count the same with and without slashes at their ends. */
export const normalPath = (path: string) => `/${segmentsOf(path).join('/')}`;

export const segmentsOf = (path: string) => path.split('/').filter(segment => segment !== '');

/**
 * What stands at the ":names" of "METHOD /path/:name", or null where method or path differ.
 * With `below`, the pattern also covers every path under its own.
 */
export function matchRoute(pattern: string, method: string, path: string, below = false) {
  const [patternMethod, patternPath = '/'] = pattern.split(' ');
  const expected = segmentsOf(patternPath);
  const actual = segmentsOf(path);
  if (patternMethod !== method || expected.length > actual.length) return null;
  if (!below && expected.length < actual.length) return null;

  const params: Record<string, string> = {};
  for (const [index, segment] of expected.entries()) {
    const value = decodeURIComponent(actual[index] as string);
    if (segment.startsWith(':')) params[segment.slice(1)] = value;
    else if (segment !== value) return null;
  }
  return params;
}
