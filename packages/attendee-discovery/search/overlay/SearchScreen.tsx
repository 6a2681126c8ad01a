/*
 * Switches between the collapsed search bar and the opened search, depending on whether the parent
 * names an open field. It gathers what both need: the location label from the location and search
 * contexts, and the overlay actions from `useSearchOverlay`. The collapsed bar opens the event
 * field through those actions, opens the filter panel by a link, and hands a reset straight to the
 * parent.
 */
import { ChangeShield, useMixedLinkTo, useT, withQuery } from 'attendee-common';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ROUTES } from '../../config/ROUTES';
import { initializeTranslatedCategoryNames } from '../../data/categories/translatedCategoryNames';
import { LocationPopover } from '../../location/entry/LocationPopover';
import { useLocation } from '../../location/LocationProvider';
import { useSearchContext } from '../state/SearchProvider';
import { SearchButton } from './bars/SearchButton';
import { OpenedSearch } from './OpenedSearch';
import { trackFiltersTap } from './overlayAnalytics';
import { type SearchOverlayOptions, useSearchOverlay } from './useSearchOverlay';

/**
 * The overlay options are part of these props because the whole object is passed on to
 * `useSearchOverlay`.
 */
interface Props extends SearchOverlayOptions {
  isAuthenticated: boolean;
  separateLocationEnabled: boolean;
  didTapResetSearchButton: () => void;
}

/** The collapsed bar, or the opened search while a field is open. */
export function SearchScreen(props: Props) {
  const { openField, isActiveSearch, isAuthenticated, separateLocationEnabled } = props;
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { location } = useLocation();
  const search = useSearchContext();
  const overlay = useSearchOverlay(props);

  // Runs again when `t` changes, so that the names are set up with the current translation
  // function.
  useEffect(() => initializeTranslatedCategoryNames(t), [t]);

  // The online setting counts only while results are shown or a field is open. On the plain feed
  // the label stays the location's name, even if `online_events_only` is set.
  const searchesOnline = (isActiveSearch || openField) && search.eventSearchState.online_events_only;
  // Without a location the label is an empty string, which makes the collapsed bar leave out its
  // location line.
  const locationLabel = searchesOnline ? t('Online Events') : (location?.name ?? '');

  function openFilters() {
    // The panel is reached by a link, so both flags travel as query parameters instead of props.
    linkTo(
      withQuery(ROUTES.FilterModalNavigator + ROUTES.FilterPanel, {
        isActiveSearch,
        isLoggedIn: isAuthenticated,
      }),
    );
    trackFiltersTap(search, { isActiveSearch, isAuthenticated, location });
  }

  // This return must stay below the hooks, since `openField` changes between renders and React
  // needs the same hooks in the same order.
  if (openField) {
    return (
      <OpenedSearch
        openField={openField}
        overlay={overlay}
        locationLabel={locationLabel}
        isAuthenticated={isAuthenticated}
        separateLocationEnabled={separateLocationEnabled}
      />
    );
  }
  // The popover accompanies the bar while the location is missing or has no `place_id`, and goes
  // once there is one.
  return (
    <>
      <View style={[styles.row, separateLocationEnabled && styles.belowChip]}>
        {/* "Search" takes the place of "Back". */}
        <ChangeShield items={[isActiveSearch]}>
          <SearchButton
            isActiveSearch={isActiveSearch}
            // The name of a link's place is known only when it has been looked up.
            locationName={separateLocationEnabled || search.isLinkWaiting ? '' : locationLabel}
            largerTextSize={separateLocationEnabled}
            didTapSearchButton={overlay.openEventField}
            didTapFilterButton={openFilters}
            didTapResetButton={props.didTapResetSearchButton}
          />
        </ChangeShield>
      </View>
      {!location?.place_id && <LocationPopover />}
    </>
  );
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16, paddingTop: 12, paddingBottom: 10 },
  belowChip: { paddingTop: 2 },
});
