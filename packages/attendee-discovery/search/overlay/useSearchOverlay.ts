import {
  fireAndForget,
  onUserLeft,
  useBackWithinScreen,
  useDiscoverTabTapEffect,
  useStableCallback,
} from 'attendee-common';
import { useEffect } from 'react';
import { saveSearchQueryToStorage } from '../../data/recents/recentSearches';
import { useLocation } from '../../location/LocationProvider';
import { useNewLink } from '../deepLink/useNewLink';
import { useSearchInput } from '../state/SearchInputProvider';
import { useSearchContext } from '../state/SearchProvider';
import { trackSearchSubmit } from './overlayAnalytics';
import { useLocationChangeToast } from './toasts/useLocationChangeToast';

/** Undefined while the overlay is collapsed. */
export type OpenField = 'search' | 'location' | undefined;

export interface SearchOverlayOptions {
  openField: OpenField;
  onActiveSearchBarChange: (field: OpenField) => void;
  isActiveSearch: boolean;
  didTapInitiateSearchButton: () => void;
}

export type SearchOverlay = ReturnType<typeof useSearchOverlay>;

/** Moves between the overlay's fields and writes what the user typed or picked into the search state. */
export function useSearchOverlay({
  openField,
  onActiveSearchBarChange: open,
  isActiveSearch,
  didTapInitiateSearchButton,
}: SearchOverlayOptions) {
  const { location, setLocationInput } = useLocation();
  const { eventSearchState, setEventSearchState, startAtChosenPlace } = useSearchContext();
  const { searchInput, setSearchInput } = useSearchInput();
  const toast = useLocationChangeToast();

  function openEventField() {
    // Coming back from the location field, the text stays as the user left it.
    if (!openField) setSearchInput(eventSearchState.q);
    open('search');
  }

  function openLocationField() {
    toast.beginChoice();
    open('location');
  }

  function close() {
    setSearchInput('');
    setLocationInput('');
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
    const typedText = searchInput.trim();
    startAtChosenPlace(typedText);
    if (typedText) {
      close();
      didTapInitiateSearchButton();
    } else if (isActiveSearch) {
      openEventField();
    } else {
      close();
      toast.announceChoice();
    }
  }

  // Over the results, the home screen handles the back button: it returns to the feed.
  useBackWithinScreen(openField && !isActiveSearch ? close : undefined);

  // The back button, a tap on the tab and a change of user return to the feed, which an open field would hide.
  const uncover = useStableCallback(() => {
    if (openField) close();
  });
  useEffect(() => {
    if (!isActiveSearch) uncover();
  }, [isActiveSearch, uncover]);
  useDiscoverTabTapEffect(uncover);
  useEffect(() => onUserLeft(uncover), [uncover]);
  useNewLink(uncover);

  return { openEventField, openLocationField, close, submit, chooseCategory, onSaveLocation };
}
