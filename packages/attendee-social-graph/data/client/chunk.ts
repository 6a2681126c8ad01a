/** Consecutive pieces of at most `size` items. */
export function chunk<Item>(items: readonly Item[] | undefined, size = 1): Item[][] {
  if (!items || size < 1) return [];
  return Array.from({ length: Math.ceil(items.length / size) }, (_, index) =>
    items.slice(index * size, (index + 1) * size),
  );
}
