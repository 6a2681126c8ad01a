/** Compares every field, whatever their order. A missing value equals an empty list. */
export const hasEqualValues = <Fields extends object>(a: Fields, b: Fields) =>
  (Object.keys({ ...a, ...b }) as (keyof Fields)[]).every(
    field => JSON.stringify(a[field] ?? []) === JSON.stringify(b[field] ?? []),
  );
