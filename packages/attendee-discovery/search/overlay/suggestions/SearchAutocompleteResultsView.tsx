/*
 * Shows the list under the event field by gathering the typed text, the recent and trending
 * searches and the suggestions from its props, and turning them into rows on each render. The
 * builder decides which rows appear and in what order, and the renderer draws them with a context
 * that carries the callbacks. Row keys are computed here and work together with the keys that the
 * renderer sets inside a row.
 */
import { ChangeShield, color } from 'attendee-common';
import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';
import { useRecentSearches } from '../../../data/recents/useRecentSearches';
import type { AutocompleteEvent } from '../../../data/suggestions/readAutocompleteResponse';
import { useTrendingSearches } from '../../../data/suggestions/useTrendingSearches';
import { useLocation } from '../../../location/LocationProvider';
import { useKeyboardHeight } from '../../../sharedViews/useKeyboardHeight';
import { useSearchInput } from '../../state/SearchInputProvider';
import {
  type AutocompleteListItem,
  buildSearchAutocompleteListItems,
} from './buildSearchAutocompleteListItems';
import { type RowContext, renderSearchAutocompleteListItem } from './renderSearchAutocompleteListItem';
import type { Suggestions } from './Suggestions';

/**
 * The suggestion lists are inherited, so the component can collect them as the rest of its props
 * and hand them to the builder unchanged.
 */
interface Props extends Suggestions {
  onSelectSearchQuery: (query: string) => void;
  onSelectSearchEvent: (event: AutocompleteEvent) => void;
  onSelectSearchCategoryOrSubCategory: (tag: string) => void;
  onSelectSearchOrganizer: (organizerId: string) => void;
  handleScroll: ScrollViewProps['onScroll'];
  isAuthenticated: boolean;
}

/**
 * Least padding under the rows, also when the keyboard is hidden. A keyboard height of 300 gives
 * 300, a height of 0 gives 240.
 */
const MIN_SPACE_BELOW = 240;

/** Recent and trending searches while the event field is empty; matching recents and suggestions while typing. */
export function SearchAutocompleteResultsView({
  onSelectSearchQuery,
  onSelectSearchEvent,
  onSelectSearchCategoryOrSubCategory,
  onSelectSearchOrganizer,
  handleScroll,
  isAuthenticated,
  ...suggestions
}: Props) {
  const { searchInput } = useSearchInput();
  const { location } = useLocation();
  const trendingSearches = useTrendingSearches(location?.location_slug ?? undefined);
  const { filteredRecentSearches, removeRecentSearchQuery } = useRecentSearches(searchInput);
  const { keyboardHeight } = useKeyboardHeight();

  const rows = buildSearchAutocompleteListItems({
    ...suggestions,
    searchInput,
    recentSearches: filteredRecentSearches,
    trendingSearches,
  });
  const rowContext = {
    searchInput,
    isAuthenticated,
    onSelectSearchQuery,
    onClearRecentSearch: removeRecentSearchQuery,
    onSelectSearchEvent,
    onSelectSearchCategoryOrSubcategory: onSelectSearchCategoryOrSubCategory,
    onSelectSearchOrganizer,
  };

  // At most 13 rows: too few to be worth recycling.
  return (
    <ScrollView
      testID="search-suggestions"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      onScroll={handleScroll}
      scrollEventThrottle={16}
      style={styles.list}
      contentContainerStyle={[styles.content, { paddingBottom: Math.max(keyboardHeight, MIN_SPACE_BELOW) }]}
    >
      <ChangeShield items={rows.map(rowKey)}>
        {rows.map((row, position) => (
          <Row key={rowKey(row, position)} row={row} context={rowContext} />
        ))}
      </ChangeShield>
    </ScrollView>
  );
}

/**
 * Has to be a component rather than a plain call: the key on the element it returns can then
 * change and remount the button while the row itself stays.
 */
function Row({ row, context }: { row: AutocompleteListItem; context: RowContext }) {
  return renderSearchAutocompleteListItem(row, context);
}

/**
 * Categories and organizers are known by position alone, so another one in the same place keeps
 * the key. The other rows add their content, as in "recent-jazz-0", and the position keeps equal
 * texts apart.
 */
function rowKey(row: AutocompleteListItem, position: number) {
  if (row.type === 'category' || row.type === 'organizer') return String(position);
  if (row.type === 'event') return `event-${row.event.id || 'unknown'}-${position}`;
  return `${row.type}-${row.type === 'header' ? row.title : row.query}-${position}`;
}

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: color.background.bgBase },
  content: { gap: 8, paddingHorizontal: 16 },
});
