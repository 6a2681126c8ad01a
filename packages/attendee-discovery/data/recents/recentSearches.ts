import { StorageKeys } from '../../config/StorageKeys';
import { createRecentList } from './createRecentList';

/** The feed sends the stored text as it stands, so the comma format is fixed. */
const terms = createRecentList<string>({
  key: StorageKeys.RECENT_SEARCH_TERMS,
  parse: text => [...new Set(text.split(','))].filter(term => term !== ''),
  serialize: list => list.join(','),
  isSame: (a, b) => a === b,
});

export const getSearchQueriesFromStorage = terms.read;

export function saveSearchQueryToStorage(query: string): Promise<string[]> {
  const parts = query.split(',').map(part => part.trim());
  const term = parts.filter(Boolean).join(' ');
  return term ? terms.save(term) : terms.read();
}

export const removeSearchQueryFromStorage = terms.remove;
