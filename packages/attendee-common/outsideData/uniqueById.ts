/** The first item of each id, in its place: a record can move to the next page while the pages load. */
export function uniqueById<Item extends { id: string }>(items: readonly Item[]): Item[] {
  const ids = new Set<string>();
  return items.filter(({ id }) => !ids.has(id) && ids.add(id));
}
