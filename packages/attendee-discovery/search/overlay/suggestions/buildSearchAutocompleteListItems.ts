/*
 * Merges recent searches, trending searches and suggestions into one flat list of tagged rows,
 * which the renderer tells apart by type. Input with more than blanks gives recents followed by
 * suggestions without titles; otherwise the rows come in titled sections. It is pure: the sources
 * are sliced and mapped, never changed.
 */
import { t } from 'attendee-common';
import type { CategoryItem } from '../../../data/categories/CategoryItem';
import type { AutocompleteOrganizer } from '../../../data/suggestions/mapOrganizer';
import type { AutocompleteEvent } from '../../../data/suggestions/readAutocompleteResponse';
import type { Suggestions } from './Suggestions';

type QueryRowType = 'recent' | 'trending' | 'query_search_autocomplete';

export type AutocompleteListItem =
  | { type: 'header'; title: string }
  | { type: QueryRowType; query: string }
  | { type: 'event'; event: AutocompleteEvent }
  | { type: 'category'; category: CategoryItem }
  | { type: 'organizer'; organizer: AutocompleteOrganizer };

interface Sources extends Suggestions {
  searchInput: string;
  /** Those that contain the input, newest first. */
  recentSearches: readonly string[];
  trendingSearches: readonly string[];
}

/**
 * While suggestions are shown the limits add up to 2 + 3 + 4 + 2 + 2 = 13 rows.
 */
const MAX = {
  completions: 3,
  events: 4,
  categories: 2,
  organizers: 2,
  recentsAlone: 7,
  recentsAmongOthers: 2,
};

/** The rows of the suggestion list in display order. */
export function buildSearchAutocompleteListItems(sources: Sources): AutocompleteListItem[] {
  const { searchInput, recentSearches, trendingSearches } = sources;
  const suggested = suggestedRows(sources);
  // Needs the suggestions built first. Ten matching recents with no suggested or trending entries
  // are cut to seven; with either present, to two.
  const areRecentsAlone = searchInput !== '' && suggested.length === 0 && trendingSearches.length === 0;
  const recents = queryRows(
    'recent',
    recentSearches.slice(0, areRecentsAlone ? MAX.recentsAlone : MAX.recentsAmongOthers),
  );

  if (searchInput.trim() !== '') return [...recents, ...suggested];
  // Input of blanks alone gets here too, but isn't empty, so it shows recents without trending
  // searches.
  const trending = searchInput === '' ? queryRows('trending', trendingSearches) : [];
  return [
    ...section(t('Recent', { _context: 'Recent searches' }), recents),
    ...section(t('Trending', { _context: 'Trending searches' }), trending),
  ];
}

/**
 * The order here is the display order, and the lists are cut before they are mapped.
 */
const suggestedRows = ({
  querySearchAutocompleteResults: completions,
  eventSearchAutocompleteResults: events,
  categorySearchAutocompleteResults: categories,
  organizerSearchAutocompleteResults: organizers,
}: Suggestions): AutocompleteListItem[] => [
  ...queryRows('query_search_autocomplete', completions.slice(0, MAX.completions)),
  ...events.slice(0, MAX.events).map(event => ({ type: 'event' as const, event })),
  ...categories.slice(0, MAX.categories).map(category => ({ type: 'category' as const, category })),
  ...organizers.slice(0, MAX.organizers).map(organizer => ({ type: 'organizer' as const, organizer })),
];

const queryRows = (type: QueryRowType, queries: readonly string[]): AutocompleteListItem[] =>
  queries.map(query => ({ type, query }));

/**
 * An empty section loses its title as well, so no heading stands above nothing.
 */
const section = (title: string, rows: AutocompleteListItem[]): AutocompleteListItem[] =>
  rows.length > 0 ? [{ type: 'header', title }, ...rows] : [];
