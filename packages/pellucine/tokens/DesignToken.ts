/** A leaf of the token tree. Everything but `value` and `type` follows from the leaf's place in the tree. */
export interface DesignToken<Value extends string | number = string | number> {
  value: Value;
  type: string;
  filePath: string;
  isSource: boolean;
  original: { value: Value; type: string };
  name: string;
  attributes: { category?: string; type?: string; item?: string; subitem?: string; state?: string };
  path: string[];
}

type TokenTree<Values> = {
  [Key in keyof Values]: Values[Key] extends string | number
    ? DesignToken<Values[Key]>
    : TokenTree<Values[Key]>;
};

interface ValueTree {
  [key: string]: string | number | ValueTree;
}

/** Makes a token of every value in a tree of plain values. */
export function tokenTree<Values extends object>(values: Values, path: string[] = []): TokenTree<Values> {
  const tree: Record<string, unknown> = {};
  for (const [key, value] of Object.entries(values as ValueTree)) {
    const place = [...path, key];
    tree[key] = typeof value === 'object' ? tokenTree(value, place) : token(value, place);
  }
  return tree as TokenTree<Values>;
}

function token(value: string | number, path: string[]): DesignToken {
  const [category, kind, item, subitem, state] = path;
  const type = kind === 'colors' ? 'color' : typeof value === 'number' ? 'dimension' : 'other';
  return {
    value,
    type,
    filePath: 'dist/tokens.source.json',
    isSource: true,
    original: { value, type },
    // Hundreds of tokens are made at the app's start, and few names are ever read.
    get name() {
      return path.map(upperCamelCase).join('');
    },
    attributes: { category, type: kind, item, subitem, ...(state !== undefined && { state }) },
    path,
  };
}

function upperCamelCase(segment: string) {
  return segment
    .split(/[^A-Za-z0-9]+/)
    .map(piece => piece.charAt(0).toUpperCase() + piece.slice(1))
    .join('');
}
