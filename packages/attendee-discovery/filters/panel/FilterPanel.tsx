/*
 * Puts the filter screen together from a header, a list of sections and a footer. `useFilterDraft`
 * holds the working copy and its handlers. `getFilterItems` makes the sections from that draft,
 * the experiments and the location's lists, and the sections change the draft through the
 * handlers. Apply passes the draft on to the search, while Close leaves it behind.
 */
import type { NativeStackScreenProps } from '@react-navigation/native-stack';
import { color, useT } from 'attendee-common';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useSearchContext } from '../../search/state/SearchProvider';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackFilterEvent } from '../analytics/filterEvents';
import { PanelFooter } from '../controls/PanelFooter';
import { type FilterRoutes, isFlagSet } from '../FilterRoutes';
import { useCloseFilters } from '../useCloseFilters';
import { FilterPanelHeader } from './FilterPanelHeader';
import { FilterSectionList } from './FilterSectionList';
import { getFilterItems } from './getFilterItems';
import { useApplyFilters } from './useApplyFilters';
import { useFilterDraft } from './useFilterDraft';
import { useFilterExperiments } from './useFilterExperiments';

/** Edits a working copy of the filters. Nothing reaches the search before Apply. */
export function FilterPanel({ route }: NativeStackScreenProps<FilterRoutes, 'FilterPanel'>) {
  const t = useT();
  // Route parameters can be missing, and a flag from a link is text, so both flags go through
  // `isFlagSet`.
  const isActiveSearch = isFlagSet(route.params?.isActiveSearch);
  const { neighborhoods, dynamicCategories, dynamicSubcategories } = useSearchContext();
  const experiments = useFilterExperiments();
  const { draft, handlers, canReset, reset } = useFilterDraft();
  const applyFilters = useApplyFilters(isActiveSearch, isFlagSet(route.params?.isLoggedIn));
  const closeFilters = useCloseFilters();
  // Set by the section list as it scrolls and read by the header, so it lives here, above both.
  const [isScrolled, setScrolled] = useState(false);

  // Computed on each render, so lists that arrive while the panel is open appear in it.
  const items = getFilterItems({
    experiments,
    isActiveSearch,
    neighborhoods,
    dynamicCategories,
    dynamicSubcategories,
    draft,
    handlers,
  });

  function handleClose() {
    trackFilterEvent(HEAP_EVENTS.CLOSE_FILTERS, isActiveSearch);
    closeFilters();
  }

  // Resets the working copy and keeps the panel open. The search keeps its filters until Apply.
  function handleReset() {
    reset();
    trackFilterEvent(HEAP_EVENTS.RESET_ALL_FILTERS, isActiveSearch);
  }

  // Also runs for an untouched draft: the search then stays the same object, but the report is
  // still sent.
  function handleApply() {
    applyFilters(draft);
    closeFilters();
  }

  // Serves as both the visible title and the accessibility label, which keeps the two the same.
  const applyTitle = t('Apply filters', { _context: 'Apply filters button' });
  return (
    <SafeAreaView
      edges={['top']}
      accessibilityLabel={t('Filters screen', { _context: 'Filters screen title' })}
      accessibilityHint={t('Use filters to refine event search', { _context: 'Filters screen title hint' })}
      style={styles.screen}
    >
      <FilterPanelHeader
        mentionsSort={experiments.distanceSortExperimentEnabled}
        isRaised={isScrolled}
        onClose={handleClose}
      />
      <FilterSectionList items={items} scrollTo={route.params?.scrollTo} onScrolledChange={setScrolled} />
      <PanelFooter
        reset={{
          title: t('Reset', { _context: 'Reset filters' }),
          accessibilityLabel: t('Reset', { _context: 'Reset filters button' }),
          accessibilityHint: t('Resets the filters', { _context: 'Reset filters button hint' }),
          testID: 'reset-button',
          disabled: !canReset,
          onPress: handleReset,
        }}
        confirm={{
          title: applyTitle,
          accessibilityLabel: applyTitle,
          accessibilityHint: t('Applies the filters', { _context: 'Apply filters button hint' }),
          testID: 'apply-filters-button',
          onPress: handleApply,
        }}
      />
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase },
});
