import type { QVLocation } from 'attendee-common';
import {
  createContext,
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  use,
  useEffect,
  useEffectEvent,
  useReducer,
  useState,
} from 'react';
import { fetchDynamicCategoriesData } from '../../data/aggregations/fetchDynamicCategoriesData';
import { fetchNeighborhoodsData } from '../../data/aggregations/fetchNeighborhoodsData';
import { fallbackCategories, fallbackSubcategories } from '../../data/categories/catalogueItems';
import { getCategories } from '../../data/categories/getCategories';
import { useLocation } from '../../location/LocationProvider';
import { isSamePlace } from '../../location/model/isSamePlace';
import { countAppliedFilters } from './countAppliedFilters';
import { useDeepLink } from './DeepLinkContext';
import type { EventSearchState } from './EventSearchState';
import { SearchInputProvider } from './SearchInputProvider';
import {
  initialSearchState,
  isSameOrigin,
  type SearchAction,
  type SearchFields,
  searchReducer,
} from './searchReducer';

type SearchSetters = ReturnType<typeof createSetters>;

export type SearchContextValue = SearchFields & SearchSetters & { appliedFiltersCount: number };

export const SearchContext = createContext<SearchContextValue | undefined>(undefined);

/** The search criteria of the Discover tab, and the categories and neighbourhoods that its location offers. */
export function SearchProvider({ children }: { children: ReactNode }) {
  const { location, customRadius } = useLocation();
  const origin = { location: location ?? undefined, customRadius, deepLink: useDeepLink() };
  const [state, dispatch] = useReducer(searchReducer, origin, initialSearchState);
  const { origin: knownOrigin, carriedQuery: _, ...fields } = state;
  // While rendering, so that no screen sees a new location together with the old criteria.
  if (!isSameOrigin(knownOrigin, origin)) dispatch({ type: 'originChanged', origin });

  const [setters] = useState(() => createSetters(dispatch));
  usePlatformCategories(setters);
  useAggregationsOf(origin.location, setters);

  const appliedFiltersCount = countAppliedFilters(fields.eventSearchState);
  return (
    <SearchContext value={{ ...fields, ...setters, appliedFiltersCount }}>
      <SearchInputProvider>{children}</SearchInputProvider>
    </SearchContext>
  );
}

export function useSearchContext(): SearchContextValue {
  const search = use(SearchContext);
  if (!search) throw new Error('SearchContext must be used within a SearchProvider');
  return search;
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
    /** Makes the text, unless empty, the query, and keeps it through the change of place that follows. */
    carryQueryToChosenPlace: (q: string) => dispatch({ type: 'queryCarried', q }),
    setCityBrowseSearchState: setterOf('cityBrowseSearchState'),
    setFetchedCategories: setterOf('fetchedCategories'),
    setNeighborhoods: setterOf('neighborhoods'),
    setDynamicCategories: setterOf('dynamicCategories'),
    setDynamicSubcategories: setterOf('dynamicSubcategories'),
  };
}

function usePlatformCategories({ setFetchedCategories }: SearchSetters) {
  useEffect(() => {
    getCategories().then(setFetchedCategories, error => console.log('Error fetching categories:', error));
  }, [setFetchedCategories]);
}

/** Responses for an earlier location are dropped. */
function useAggregationsOf(location: QVLocation | undefined, setters: SearchSetters) {
  const [place, setPlace] = useState(location);
  if (!isSamePlace(place, location)) setPlace(location);

  const load = useEffectEvent(async (isCurrent: () => boolean) => {
    fetchNeighborhoodsData(location).then(list => isCurrent() && setters.setNeighborhoods(list));
    const { categories, subcategories } = await fetchDynamicCategoriesData(location).catch(fallBack);
    if (!isCurrent()) return;
    setters.setDynamicCategories(categories);
    setters.setDynamicSubcategories(subcategories);
  });

  useEffect(() => {
    if (!place) return;
    let isCurrent = true;
    load(() => isCurrent);
    return () => {
      isCurrent = false;
    };
  }, [place]);
}

function fallBack(error: unknown) {
  console.log('Failed to fetch dynamic categories, using fallback data', error);
  return { categories: fallbackCategories, subcategories: fallbackSubcategories };
}
