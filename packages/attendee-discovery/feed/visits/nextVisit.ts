const waiting = new Set<() => void>();

/** Puts off what would push away the feed that the user reads, until they come back to its top or pull. */
export const atNextVisit = (change: () => void) => void waiting.add(change);

export function beginVisit() {
  const changes = [...waiting];
  waiting.clear();
  for (const change of changes) change();
}
