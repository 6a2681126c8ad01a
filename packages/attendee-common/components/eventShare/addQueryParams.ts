/**
 * The link with these parameters set in its query. What it has already keeps its place and its meaning: encoded
 * characters stay as they are, a repeated name keeps all its values unless it is set, and a "#…" stays at the end.
 */
export function addQueryParams(link: string, params: readonly (readonly [string, string])[]): string {
  const [, base = '', query = '', fragment = ''] = /^([^?#]*)\??([^#]*)(.*)$/s.exec(link) ?? [];
  const present = query.split('&').filter(Boolean).map(readPair);
  const pairs = params.reduce(
    (others, [name, value]) =>
      withPair(others, { name: encodeURIComponent(name), value: encodeURIComponent(value) }),
    present,
  );
  const written = pairs.map(({ name, value }) => `${name}=${value}`).join('&');
  return `${base}${written && '?'}${written}${fragment}`;
}

interface Pair {
  name: string;
  value: string;
}

function readPair(text: string): Pair {
  const [, name = '', value = ''] = /^([^=]*)=?(.*)$/s.exec(text) ?? [];
  return { name: encodeRest(name), value: encodeRest(value) };
}

/** Encodes what isn't encoded yet. A "+" is a blank to those who read a query. */
function encodeRest(text: string) {
  const parts = text.split(/(%[\da-f]{2}|\+)/i);
  return parts.map((part, index) => (index % 2 ? part : encodeURIComponent(part))).join('');
}

/** In the place of the first pair of that name, or at the end. */
function withPair(pairs: Pair[], pair: Pair) {
  const place = pairs.findIndex(({ name }) => name === pair.name);
  if (place < 0) return [...pairs, pair];
  const isOther = ({ name }: Pair) => name !== pair.name;
  return [...pairs.slice(0, place), pair, ...pairs.slice(place).filter(isOther)];
}
