/*
 * Shows the search's filters as a horizontally scrolling row of pills. Each render derives the
 * pills from the search context, with the set ones in front. Pressing a pill logs the click and
 * opens the filter panel by link, while clearing one updates the search state directly, without
 * the panel.
 */
import {
  AnalyticsObject,
  AnalyticsScreen,
  logEventAction,
  useContentMoved,
  useMixedLinkTo,
  useT,
  withQuery,
} from 'attendee-common';
import { ButtonGroup } from 'pellucine';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ROUTES } from '../../config/ROUTES';
import { useSearchContext } from '../../search/state/SearchProvider';
import { SCRIPT_SIDE_MARKER } from '../../telemetry/analytics';
import { type FilterKey, type FilterListItem, filterLabelToTypeMap } from './FilterKeys';
import { FilterPill } from './FilterPill';
import { defaultFilterList, derivedFilterList } from './filterList';
import { handleClearFilterSelections } from './handleClearFilterSelections';

interface Props {
  isAuthenticated?: boolean;
}

export function FiltersCarousel({ isAuthenticated = false }: Props) {
  // The compiler may keep the values in the former language: it sees no `t` in what makes them.
  'use no memo';
  const t = useT();
  const { eventSearchState, setEventSearchState, fetchedCategories, neighborhoods, dynamicSubcategories } =
    useSearchContext();
  const linkTo = useMixedLinkTo();
  const contentMoved = useContentMoved();

  // Decides whether there is a neighborhood pill at all, since its panel section renders nothing
  // for an empty list.
  const hasNeighborhoods = neighborhoods.length > 0;
  // The default list supplies the names and the criteria supply the selections. The three lists
  // after them serve to turn tags and keys into readable labels.
  const filters = derivedFilterList(
    defaultFilterList(hasNeighborhoods),
    eventSearchState,
    fetchedCategories,
    neighborhoods,
    dynamicSubcategories,
  );
  const clearFilter = handleClearFilterSelections(setEventSearchState);
  // A new key scrolls the row back to its start.
  const rowKey = [hasNeighborhoods, eventSearchState.sort, ...eventSearchState.tags].join();

  function openPanel({ name }: FilterListItem) {
    logEventAction('Click', AnalyticsObject.FILTER_PILL, {
      screen: AnalyticsScreen.SEARCH_RESULTS,
      isAuthenticated,
      customMetadata: { ...SCRIPT_SIDE_MARKER, FilterPill: t(name) },
    });
    // scrollTo takes a section type, not a pill name: the Online pill, for instance, leads to
    // 'format'.
    linkTo(
      withQuery(ROUTES.FilterModalNavigator + ROUTES.FilterPanel, {
        isActiveSearch: true,
        scrollTo: filterLabelToTypeMap[name],
        isLoggedIn: isAuthenticated,
      }),
    );
  }

  // A cleared pill goes behind those that are still set, so the row's content can shift under the
  // user.
  function clear(name: FilterKey) {
    clearFilter(name);
    contentMoved();
  }

  // The key covers the sort, the tags and whether there are neighborhoods. Clearing a chosen
  // category therefore remounts the row, while clearing the date leaves its scroll position alone.
  return (
    <ScrollView
      key={rowKey}
      testID="filters-carousel"
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <ButtonGroup>
        {filters.map(filter => (
          <FilterPill key={filter.name} filter={filter} onSelect={openPanel} onClear={clear} />
        ))}
      </ButtonGroup>
      <View style={styles.end} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 8 },
  end: { width: 16, height: 16 },
});
