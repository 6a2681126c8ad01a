import { Logger, type QVLocation, useToday } from 'attendee-common';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  use,
  useEffect,
  useReducer,
  useState,
} from 'react';
import { fetchDynamicCategoriesData } from '../../data/aggregations/fetchDynamicCategoriesData';
import { requestNeighborhoods } from '../../data/aggregations/fetchNeighborhoodsData';
import type { CategoryItem } from '../../data/categories/CategoryItem';
import { completed, generateAllCategoriesAndSubcategories } from '../../data/categories/catalogueItems';
import { getCategories } from '../../data/categories/getCategories';
import { useLocation } from '../../location/LocationProvider';
import { isSamePlace } from '../../location/model/isSamePlace';
import { searchCenter } from '../../location/model/searchCenter';
import { countAppliedFilters } from './countAppliedFilters';
import { isSameArea, withoutPastDays } from './criteriaSteps';
import { useDeepLink } from './DeepLinkContext';
import type { EventSearchState } from './EventSearchState';
import { SearchInputProvider } from './SearchInputProvider';
import { initialSearchState, type SearchAction, type SearchFields, searchReducer } from './searchReducer';

type SearchSetters = ReturnType<typeof createSetters>;

export type SearchContextValue = SearchFields &
  SearchSetters & {
    appliedFiltersCount: number;
    /** The results of a link wait for its place. */
    isLinkWaiting: boolean;
    /** Loads again the neighbourhoods and the categories' names if they are missing. Call it after a search that worked. */
    retryFailedLists(): void;
  };

export const SearchContext = createContext<SearchContextValue | undefined>(undefined);

type SearchStatus = Pick<
  SearchContextValue,
  'appliedFiltersCount' | 'isLinkWaiting' | 'resetEventSearchState' | 'stopWaitingForPlace'
>;

const SearchStatusContext = createContext<SearchStatus | undefined>(undefined);

/** The search criteria of the Discover tab, and the categories and neighbourhoods that its location offers. */
export function SearchProvider({ children }: { children: ReactNode }) {
  const locationState = useLocation();
  const { location, customRadius } = locationState;
  const area = { location: location ?? undefined, customRadius, center: searchCenter(locationState) };
  const link = useDeepLink();
  const [state, dispatch] = useReducer(searchReducer, { area, link }, initialSearchState);
  // While rendering, so that no screen sees a new location together with the old criteria.
  if (state.link !== link) dispatch({ type: 'linkOpened', link });
  if (!isSameArea(state.area, area) || state.area.center !== area.center)
    dispatch({ type: 'areaChanged', area });

  const [setters] = useState(() => createSetters(dispatch));
  const retryFailedLists = useLists(area.location, setters);

  const eventSearchState = withoutPastDays(state.eventSearchState, useToday());
  const appliedFiltersCount = countAppliedFilters(eventSearchState);
  return (
    <SearchContext value={{ ...state, eventSearchState, ...setters, appliedFiltersCount, retryFailedLists }}>
      <SearchStatusContext
        value={{
          appliedFiltersCount,
          isLinkWaiting: state.isLinkWaiting,
          resetEventSearchState: setters.resetEventSearchState,
          stopWaitingForPlace: setters.stopWaitingForPlace,
        }}
      >
        <SearchInputProvider>{children}</SearchInputProvider>
      </SearchStatusContext>
    </SearchContext>
  );
}

export function useSearchContext(): SearchContextValue {
  const search = use(SearchContext);
  if (!search) throw new Error('SearchContext must be used within a SearchProvider');
  return search;
}

/** For the home screen, which must not render with each list that arrives for the filters. */
export function useSearchStatus(): SearchStatus {
  const status = use(SearchStatusContext);
  if (!status) throw new Error('useSearchStatus must be used within a SearchProvider');
  return status;
}

function createSetters(dispatch: Dispatch<SearchAction>) {
  const setterOf =
    <Field extends Exclude<keyof SearchFields, 'eventSearchState'>>(field: Field) =>
    (value: SearchFields[Field]) =>
      dispatch({ type: 'fieldsSet', fields: { [field]: value } });
  return {
    setEventSearchState: (criteria: SetStateAction<EventSearchState>) =>
      dispatch({ type: 'criteriaSet', criteria }),
    resetEventSearchState: () => dispatch({ type: 'criteriaReset' }),
    /**
     * Call it when the user has chosen a place, which may arrive later. The search starts over there, with the text
     * that they have typed. At a place that comes without this call, the search goes on.
     */
    startAtChosenPlace: (typedText = '') => dispatch({ type: 'placeChosen', typedText }),
    /** Call it when the place that the user or a link has chosen won't arrive. */
    stopWaitingForPlace: () => dispatch({ type: 'placeNotFound' }),
    setCategoriesOfPlace: (
      dynamicCategories: readonly CategoryItem[],
      subcategories: readonly CategoryItem[],
    ) =>
      dispatch({
        type: 'categoriesLoaded',
        categories: { dynamicCategories, dynamicSubcategories: withRestOfCatalogue(subcategories) },
      }),
    setCityBrowseSearchState: setterOf('cityBrowseSearchState'),
    setFetchedCategories: setterOf('fetchedCategories'),
    setNeighborhoods: setterOf('neighborhoods'),
    setDynamicCategories: setterOf('dynamicCategories'),
    setDynamicSubcategories: (subcategories: readonly CategoryItem[]) =>
      dispatch({
        type: 'fieldsSet',
        fields: { dynamicSubcategories: withRestOfCatalogue(subcategories) },
      }),
  };
}

/** A subcategory can be chosen and have no events here or among the results. */
const withRestOfCatalogue = (subcategories: readonly CategoryItem[]) =>
  completed(subcategories, generateAllCategoriesAndSubcategories().subcategories);

/**
 * Loads the categories' names once, and what each place offers. Returns a function that loads again what has failed:
 * after a search that worked, it should work as well.
 */
function useLists(location: QVLocation | undefined, setters: SearchSetters) {
  const [place, setPlace] = useState(location);
  if (!isSamePlace(place, location)) setPlace(location);
  const [failedLoads] = useState(() => new Set<() => void>());

  useEffect(() => {
    const load = () =>
      getCategories().then(setters.setFetchedCategories, error => {
        Logger.log('Error fetching categories:', error);
        failedLoads.add(load);
      });
    load();
  }, [setters, failedLoads]);

  useEffect(() => {
    if (!place) return;
    // Responses for an earlier place are dropped.
    let isCurrent = true;
    const loadNeighborhoods = () =>
      requestNeighborhoods(place).then(
        list => isCurrent && setters.setNeighborhoods(list),
        () => isCurrent && failedLoads.add(loadNeighborhoods),
      );
    async function loadCategories() {
      const { categories, subcategories } = await fetchDynamicCategoriesData(place);
      if (isCurrent) setters.setCategoriesOfPlace(categories, subcategories);
    }
    loadNeighborhoods();
    loadCategories();
    return () => {
      isCurrent = false;
      failedLoads.delete(loadNeighborhoods);
    };
  }, [place, setters, failedLoads]);

  return () => {
    const loads = [...failedLoads];
    failedLoads.clear();
    for (const load of loads) load();
  };
}
