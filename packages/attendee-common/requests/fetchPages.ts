export interface Page {
  pagination?: { has_more_items?: boolean; continuation?: string | null } | null;
}

interface PagingOptions {
  maxPages?: number;
  /** Go on only after `has_more_items: true`. By default a page without that field may have a successor too. */
  requireHasMore?: boolean;
}

/**
 * Fetches the pages of a platform list one after another, and rejects if one of them fails.
 * A continuation that repeats ends the list. `hitPageLimit` says that `maxPages` cut it short.
 */
export async function fetchPages<P extends Page>(
  fetchPage: (continuation: string | undefined) => Promise<P>,
  { maxPages = Number.POSITIVE_INFINITY, requireHasMore = false }: PagingOptions = {},
): Promise<{ pages: P[]; hitPageLimit: boolean }> {
  const pages: P[] = [];
  const used = new Set<string>();
  let continuation: string | undefined;
  while (pages.length < maxPages) {
    const page = await fetchPage(continuation);
    pages.push(page);
    const hasMore = page.pagination?.has_more_items ?? !requireHasMore;
    continuation = page.pagination?.continuation ?? undefined;
    if (!hasMore || !continuation || used.has(continuation)) return { pages, hitPageLimit: false };
    used.add(continuation);
  }
  return { pages, hitPageLimit: true };
}
