import { color } from 'attendee-common';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LocationButton } from '../../location/entry/LocationButton';
import { useLocationNavigation } from '../../location/entry/useLocationNavigation';
import { useLocation } from '../../location/LocationProvider';
import { SearchScreen } from './SearchScreen';
import type { OpenField } from './useSearchOverlay';

interface Props {
  /** The home screen shows results, not the feed. */
  isActiveSearch: boolean;
  /** A search was submitted: show the results. */
  didTapInitiateSearchButton: () => void;
  /** End the search and show the feed. */
  didTapResetSearchButton: () => void;
  initialLocationChecked: boolean;
  isAuthenticated: boolean;
  topOffset?: number;
  separateLocationEnabled?: boolean;
  /** Called with true when a field opens and with false when the overlay collapses. */
  onSearchBarActiveChange?: (isActive: boolean) => void;
}

const LOCATION_CHIP_SPACE = 48;

/** The search bar that floats over the home screen and, opened, covers it. Its parent must lie within the safe area. */
export function SearchBarComponentRenderer({
  isActiveSearch,
  didTapInitiateSearchButton,
  didTapResetSearchButton,
  initialLocationChecked,
  isAuthenticated,
  topOffset = 0,
  separateLocationEnabled = false,
  onSearchBarActiveChange,
}: Props) {
  const { location } = useLocation();
  const { navigateToLocationScreen } = useLocationNavigation();
  const [openField, setOpenField] = useState<OpenField>();
  const collapsed = { top: topOffset + (separateLocationEnabled ? LOCATION_CHIP_SPACE : 0) };

  function changeOpenField(field: OpenField) {
    setOpenField(field);
    onSearchBarActiveChange?.(field !== undefined);
  }

  return (
    <>
      {separateLocationEnabled && openField !== 'search' && (
        <LocationButton
          location={location}
          isActiveSearch={isActiveSearch}
          onPress={() => navigateToLocationScreen({ isActiveSearch })}
        />
      )}
      <View
        testID="search-overlay"
        accessibilityViewIsModal={openField !== undefined}
        pointerEvents={initialLocationChecked ? 'auto' : 'none'}
        style={[styles.layer, openField ? styles.opened : collapsed]}
      >
        {location && (
          <SearchScreen
            openField={openField}
            onActiveSearchBarChange={changeOpenField}
            isActiveSearch={isActiveSearch}
            isAuthenticated={isAuthenticated}
            separateLocationEnabled={separateLocationEnabled}
            didTapInitiateSearchButton={didTapInitiateSearchButton}
            didTapResetSearchButton={didTapResetSearchButton}
          />
        )}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  layer: { position: 'absolute', left: 0, right: 0, zIndex: 2, backgroundColor: color.background.bgBase },
  opened: { top: 0, bottom: 0 },
});
