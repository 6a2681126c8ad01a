/*
 * Builds the panel's sections as list items, connecting each view to the draft values it shows and
 * the handlers it calls. All sections are created first; the end of the function then picks which
 * ones appear and in what order. Nothing is stored here: a tap runs a handler, the draft changes,
 * and the sections are built again from the new draft.
 */
import type { ReactElement } from 'react';
import { View } from 'react-native';
import { PriceRangeCriteria } from '../../search/PriceRangeCriteria';
import type { SearchFields } from '../../search/state/searchReducer';
import type { FilterSectionType } from '../pills/FilterKeys';
import { DynamicCategoriesFiltersView } from './categories/DynamicCategoriesFiltersView';
import type { FilterDraft } from './FilterDraft';
import { DateFilterView } from './sections/DateFilterView';
import { EventFormatView } from './sections/EventFormatView';
import { ExperimentTicketPriceView } from './sections/ExperimentTicketPriceView';
import { NeighborhoodFiltersView } from './sections/NeighborhoodFiltersView';
import { SortByView } from './sections/SortByView';
import { TicketPriceView } from './sections/TicketPriceView';
import type { DraftHandlers } from './useFilterDraft';
import type { FilterExperiments } from './useFilterExperiments';

export interface FilterItem {
  /**
   * The list's row key, which must be unique. It equals the type except for the sort at the
   * bottom.
   */
  id: string;
  /**
   * Tells which section this is, wherever it stands; scrolling to a section and noticing the price
   * section both go by it.
   */
  type: FilterSectionType;
  component: ReactElement;
}

interface Inputs extends Pick<SearchFields, 'neighborhoods' | 'dynamicCategories' | 'dynamicSubcategories'> {
  experiments: FilterExperiments;
  isActiveSearch: boolean;
  draft: FilterDraft;
  handlers: DraftHandlers;
}

/** The panel's sections from top to bottom. Either sort experiment moves the sort from last to first. */
export function getFilterItems({
  experiments,
  isActiveSearch,
  neighborhoods,
  dynamicCategories,
  dynamicSubcategories,
  draft,
  handlers,
}: Inputs): FilterItem[] {
  const { distanceSortExperimentEnabled, priceSortExperimentEnabled } = experiments;

  const sort = item(
    'sort',
    'sort-by-view',
    <SortByView
      selectedSortByFilter={draft.sort}
      toggleSortByFilter={handlers.handleSorting}
      distanceSortExperimentEnabled={distanceSortExperimentEnabled}
      priceSortExperimentEnabled={priceSortExperimentEnabled}
    />,
  );
  // Gets no value from the draft, because the dates are kept apart from it and reach applyDraft as
  // their own argument.
  const date = item('date', 'date-filter-view', <DateFilterView isActiveSearch={isActiveSearch} />);
  // Has no testID on its wrapper, unlike the other sections. The element is created even when the
  // location has no neighborhoods, but then it is left out below and never rendered.
  const neighborhood = item(
    'neighborhood',
    undefined,
    <NeighborhoodFiltersView
      neighborhoods={neighborhoods}
      selectedNeighborhoods={draft.neighborhoods}
      setSelectedNeighborhoods={handlers.handleSelectNeighborhoods}
      isActiveSearch={isActiveSearch}
    />,
  );
  // Categories travel as ids and subcategories as tags, each with a setter that takes a whole
  // list.
  const categories = item(
    'categories',
    'categories-filters-view',
    <DynamicCategoriesFiltersView
      categories={dynamicCategories}
      subcategories={dynamicSubcategories}
      selectedCategories={draft.categories}
      selectedSubcategories={draft.subcategories}
      setSelectedCategories={handlers.setSelectedDynamicCategories}
      setSelectedSubcategories={handlers.setSelectedDynamicSubcategories}
      isActiveSearch={isActiveSearch}
    />,
  );
  // The experiment decides between a choice of price ranges and a simple free toggle. A search for
  // paid events reads back as ANY_PRICE, so the range view is given undefined to keep that option
  // from looking chosen. The toggle has two states: on sets FREE_EVENTS and off sets ANY_PRICE,
  // which also ends a price limit.
  const price = item(
    'price',
    'ticket-price-view',
    experiments.isPriceFilterExperimentEnabled ? (
      <ExperimentTicketPriceView
        selectedPriceRange={draft.isPaidOnly ? undefined : draft.priceRange}
        selectPriceRange={handlers.setPriceRange}
      />
    ) : (
      <TicketPriceView
        selectedPriceRange={draft.priceRange}
        toggleTicketPrice={isOn =>
          handlers.setPriceRange(isOn ? PriceRangeCriteria.FREE_EVENTS : PriceRangeCriteria.ANY_PRICE)
        }
      />
    ),
  );
  const format = item(
    'format',
    'event-format-view',
    <EventFormatView
      showOnlineEventsOnly={draft.isOnlineOnly}
      toggleShowOnlineEventsOnly={handlers.handleShowOnlineEventsOnly}
    />,
  );

  // Without neighborhoods and with both sort experiments off, the result is date, categories,
  // price, format and sort. With neighborhoods and one experiment on, it is sort, date,
  // neighborhood, categories, price and format.
  const filters = [date, ...(neighborhoods.length > 0 ? [neighborhood] : []), categories, price, format];
  // The bottom sort gets its own id, so React treats it as a different row from the one at the
  // top. Its type stays 'sort', so a scroll to the sort works in both places.
  return distanceSortExperimentEnabled || priceSortExperimentEnabled
    ? [sort, ...filters]
    : [...filters, { ...sort, id: 'sort-bottom' }];
}

/**
 * Uses the type as the id, so a type may appear only once unless the caller replaces the id.
 */
const item = (type: FilterSectionType, testID: string | undefined, section: ReactElement): FilterItem => ({
  id: type,
  type,
  component: <View testID={testID}>{section}</View>,
});
