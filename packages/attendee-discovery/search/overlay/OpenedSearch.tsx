/*
 * Lays out the opened search: a header with the event field and, unless location is handled
 * separately, the location field, above the list that belongs to the open field. Text typed in the
 * event field comes back as suggestions, which are kept in state here and spread into the
 * autocomplete list. Choosing a query, a category or a location goes on to the overlay's
 * callbacks, while events and organizers open through their own hooks. Scrolling in either list
 * reports back here to decide whether the header casts a shadow.
 */
import { AnalyticsScreen, color, useContentMoved, useT } from 'attendee-common';
import { type ReactNode, useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, StyleSheet, View } from 'react-native';
import { mapEventForAutocomplete } from '../../data/suggestions/mapEventForAutocomplete';
import type { AutocompleteEvent } from '../../data/suggestions/readAutocompleteResponse';
import { Surface } from '../../events/cards/affiliateCodes';
import { useEventCardActionHandlers } from '../../events/cards/useEventCardActionHandlers';
import { useOrganizerProfileLink } from '../../events/cards/useOrganizerProfileLink';
import { LocationResultsView } from '../../location/choice/LocationResultsView';
import { TopAppBar } from '../../sharedViews/TopAppBar';
import { LocationInputBar } from './bars/LocationInputBar';
import { SearchInputBar } from './bars/SearchInputBar';
import { SearchAutocompleteResultsView } from './suggestions/SearchAutocompleteResultsView';
import { NO_SUGGESTIONS } from './suggestions/Suggestions';
import type { OpenField, SearchOverlay } from './useSearchOverlay';

interface Props {
  openField: NonNullable<OpenField>;
  overlay: SearchOverlay;
  locationLabel: string;
  isAuthenticated: boolean;
  separateLocationEnabled: boolean;
}

/** The scroll offset above which the header casts its shadow. */
const RAISED_ABOVE = { search: 15, location: 0 };

/** The two fields, and the list of the one that is open. */
export function OpenedSearch({
  openField,
  overlay,
  locationLabel,
  isAuthenticated,
  separateLocationEnabled,
}: Props) {
  const t = useT();
  // Serves as the key of the location field, so that a new number remounts it.
  const [choices, setChoices] = useState(0);
  // Kept above both children because the event field writes it and the list reads it; it also
  // outlasts a switch to the location field and back.
  const [suggestions, setSuggestions] = useState(NO_SUGGESTIONS);
  const openEvent = useOpenSuggestedEvent(isAuthenticated);
  const openOrganizer = useOrganizerProfileLink();
  // Holds the field whose list has passed its threshold, or undefined for a flat header. Keeping
  // the field instead of a boolean lets the next render see that the offset belonged to the other
  // list.
  const [scrolledField, setScrolledField] = useState<OpenField>();
  // The other field's list starts at its top.
  if (scrolledField && scrolledField !== openField) setScrolledField(undefined);

  // Being an effect event, it can be called from the cleanup below without being a dependency, so
  // the cleanup runs on unmount and not on a changed callback.
  const contentMoved = useEffectEvent(useContentMoved());
  // On closing. Not in a passive effect: the next touch may come before it runs.
  useLayoutEffect(() => () => contentMoved(), []);

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // In the search list an offset of 15 leaves the header flat and 16 raises it; in the location
    // list anything above 0 does. A negative offset from overscrolling leaves it flat.
    setScrolledField(nativeEvent.contentOffset.y > RAISED_ABOVE[openField] ? openField : undefined);
  }

  function handleChoice() {
    // Going from 0 to 1, for example, replaces the location field, whose unmounting also cancels
    // typed text still waiting for its pause to end.
    setChoices(choices + 1);
    overlay.onSaveLocation();
  }

  return (
    <SlideIn>
      <View testID="search-header" style={[styles.header, scrolledField && styles.raised]}>
        <TopAppBar title={t('Search', { _context: 'Search screen title' })} onClosePress={overlay.close} />
        <View style={styles.fields}>
          <SearchInputBar
            isSearchPressed={openField === 'search'}
            setIsSearchPressed={overlay.openEventField}
            handleSearchButtonPressed={overlay.submit}
            onEventSearchFieldUpdate={setSuggestions}
            isAuthenticated={isAuthenticated}
            largerTextSize={separateLocationEnabled}
          />
          {!separateLocationEnabled && (
            <LocationInputBar
              // A choice ends what was typed for it.
              key={choices}
              isSearchPressed={openField === 'location'}
              onLocationSearchButtonTap={overlay.openLocationField}
              initialSearchText={locationLabel}
            />
          )}
        </View>
      </View>
      {openField === 'search' ? (
        <SearchAutocompleteResultsView
          {...suggestions}
          onSelectSearchQuery={overlay.submit}
          onSelectSearchEvent={openEvent}
          onSelectSearchCategoryOrSubCategory={overlay.chooseCategory}
          onSelectSearchOrganizer={openOrganizer}
          handleScroll={handleScroll}
          isAuthenticated={isAuthenticated}
        />
      ) : (
        <LocationResultsView onSaveLocation={handleChoice} handleScroll={handleScroll} />
      )}
    </SlideIn>
  );
}

function useOpenSuggestedEvent(isAuthenticated: boolean) {
  const { onPressEventCard } = useEventCardActionHandlers({
    surface: Surface.SEARCH,
    screen: AnalyticsScreen.AUTOCOMPLETE,
    isAuthenticated,
  });
  // The suggestion is first mapped to the event that the card handler takes, so opening one runs
  // through the same handler as pressing an event card.
  return (event: AutocompleteEvent) => onPressEventCard(mapEventForAutocomplete(event, false));
}

/** Only the opening is animated: a collapsing overlay is removed at once. */
function SlideIn({ children }: { children: ReactNode }) {
  // The initializer runs once per mount, so re-renders keep the same animated value instead of
  // starting again from 0.
  const [progress] = useState(() => new Animated.Value(0));
  // At progress 0 the content is transparent and 50 points low; at 0.5 it is half opaque and 25
  // points low.
  const translateY = progress.interpolate({ inputRange: [0, 1], outputRange: [50, 0] });

  useEffect(() => {
    // The native driver can animate opacity and transforms but not layout properties such as `top`
    // or `height`, which limits what can be added to this animation.
    const opening = Animated.timing(progress, { toValue: 1, duration: 300, useNativeDriver: true });
    opening.start();
    // Closing within the 300 ms unmounts the view while the animation is still running.
    return () => opening.stop();
  }, [progress]);

  return (
    <Animated.View style={[styles.screen, { opacity: progress, transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

/**
 * The header comes before the list in the tree, so it needs its `zIndex` for its shadow to fall
 * over the list. In `raised`, `elevation` draws the shadow on Android and the `shadow*` properties
 * draw it on iOS.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { zIndex: 1, paddingLeft: 16, paddingBottom: 12, backgroundColor: color.background.bgBase },
  raised: {
    elevation: 5,
    shadowColor: color.shadow.elevation2,
    shadowOpacity: 0.1,
    shadowRadius: 3,
    shadowOffset: { width: 0, height: 3 },
  },
  fields: { gap: 8, marginTop: 4, paddingRight: 16 },
});
