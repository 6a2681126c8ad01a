/** For lists that can hold something twice. Repeats are numbered, so that a row keeps its key when others come or go. */
export function withDistinctKeys<Item extends { key: string }>(items: readonly Item[]): Item[] {
  const counts = new Map<string, number>();
  return items.map(item => {
    const repeats = counts.get(item.key) ?? 0;
    counts.set(item.key, repeats + 1);
    return repeats === 0 ? item : { ...item, key: `${item.key}#${repeats}` };
  });
}
