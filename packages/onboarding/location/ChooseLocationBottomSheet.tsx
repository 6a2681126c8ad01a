/*
 * Shows a sheet in which the user searches for a place or picks a popular one. A pick is tracked
 * at once, and the place it leads to is handed to the parent through onChoose. The sheet doesn't
 * close itself or store the place; both are left to the parent, which owns isOpen.
 */
import {
  LOCATION_PICK_METHOD_PARAMS,
  PlaceSearch,
  type QVLocation,
  useStableCallback,
  useT,
} from 'attendee-common';
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  ActionsheetDragIndicator,
  ActionsheetDragIndicatorWrapper,
} from 'pellucine';
import type { ComponentProps } from 'react';
import { EVENTS, VIEWS } from '../telemetry/events';
import { trackEvent } from '../telemetry/telemetry';
import { useScreenView } from '../telemetry/useScreenView';

interface ChooseLocationBottomSheetProps {
  isOpen: boolean;
  onClose: () => void;
  onChoose: (location: QVLocation) => void;
}

export function ChooseLocationBottomSheet({ isOpen, onClose, onChoose }: ChooseLocationBottomSheetProps) {
  const t = useT();
  // The content stays mounted while the sheet slides out, and a lookup may end in that time.
  const chooseWhileOpen = useStableCallback((location: QVLocation) => {
    // Checks isOpen when the lookup ends, not when it began, so a place that arrives after closing
    // is dropped.
    if (isOpen) onChoose(location);
  });
  return (
    <Actionsheet isOpen={isOpen} onClose={onClose} snapPoints={[90]}>
      <ActionsheetBackdrop opacity={0.3} />
      <ActionsheetContent accessibilityLabel={t('Search for a location')} p="$0">
        <ActionsheetDragIndicatorWrapper>
          <ActionsheetDragIndicator />
        </ActionsheetDragIndicatorWrapper>
        <LocationSearch onPick={isOpen ? trackPick : undefined} onChoose={chooseWhileOpen} />
      </ActionsheetContent>
    </Actionsheet>
  );
}

type LocationSearchProps = Pick<ComponentProps<typeof PlaceSearch>, 'onPick'> &
  Pick<ChooseLocationBottomSheetProps, 'onChoose'>;

/**
 * A component of its own inside the sheet's content, so that the view of the results is recorded
 * with that content and not with the screen that holds the sheet.
 */
function LocationSearch({ onPick, onChoose }: LocationSearchProps) {
  const t = useT();
  useScreenView(VIEWS.ONBOARDING_LOCATION_PICKER_RESULTS);
  // A popular place loses its region: "Washington, District of Columbia" is passed on as
  // "Washington". Places found in another way keep their full name.
  return (
    <PlaceSearch
      placeholder={t('Try Los Angeles, California...')}
      onPick={onPick}
      onChoose={(location, method) =>
        onChoose(method === LOCATION_PICK_METHOD_PARAMS.POPULAR ? withoutRegion(location) : location)
      }
    />
  );
}

/**
 * Gets the way of picking, not the place. The sheet withholds it once closed, so a tap during the
 * slide isn't counted.
 */
const trackPick = (locationPickMethod: string) =>
  trackEvent({ action: EVENTS.SELECT_CITY, params: { locationPickMethod } });

/** "Miami, Florida" is a good name in a list, but not in a sentence. */
const withoutRegion = (city: QVLocation): QVLocation => ({ ...city, name: city.name.split(',')[0] ?? '' });
