import { fireAndForget } from 'attendee-common';
import { saveSearchQueryToStorage } from '../../data/recents/recentSearches';
import { useLocation } from '../../location/LocationProvider';
import { useSearchInput } from '../state/SearchInputProvider';
import { useSearchContext } from '../state/SearchProvider';
import { trackSearchSubmit } from './overlayAnalytics';
import { useLocationChangeToast } from './toasts/useLocationChangeToast';

/** Undefined while the overlay is collapsed. */
export type OpenField = 'search' | 'location' | undefined;

export interface SearchOverlayOptions {
  onActiveSearchBarChange: (field: OpenField) => void;
  isActiveSearch: boolean;
  didTapInitiateSearchButton: () => void;
}

export type SearchOverlay = ReturnType<typeof useSearchOverlay>;

/** Moves between the overlay's fields and writes what the user typed or picked into the search state. */
export function useSearchOverlay({
  onActiveSearchBarChange: open,
  isActiveSearch,
  didTapInitiateSearchButton,
}: SearchOverlayOptions) {
  const { location } = useLocation();
  const { eventSearchState, setEventSearchState, carryQueryToChosenPlace } = useSearchContext();
  const { searchInput, setSearchInput } = useSearchInput();
  const toast = useLocationChangeToast();

  function openEventField() {
    // Coming back from the location field, the typed text stays.
    setSearchInput(searchInput || eventSearchState.q);
    open('search');
  }

  function openLocationField() {
    toast.beginChoice();
    open('location');
  }

  function close() {
    setSearchInput('');
    open(undefined);
  }

  function submit(text: string) {
    const q = text.trim();
    setEventSearchState(criteria => ({ ...criteria, q }));
    close();
    didTapInitiateSearchButton();
    if (q) fireAndForget('saveSearchQueryToStorage', () => saveSearchQueryToStorage(q));
    trackSearchSubmit(q, { isActiveSearch, location });
  }

  function chooseCategory(tag: string) {
    setEventSearchState(criteria => ({ ...criteria, tags: [tag] }));
    submit('');
  }

  function onSaveLocation() {
    carryQueryToChosenPlace(searchInput);
    if (searchInput) {
      close();
    } else if (isActiveSearch) {
      openEventField();
    } else {
      close();
      toast.announceChoice();
    }
  }

  return { openEventField, openLocationField, close, submit, chooseCategory, onSaveLocation };
}
