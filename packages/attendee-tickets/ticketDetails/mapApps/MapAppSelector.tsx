/*
 * Takes a press on the caller's control through to an opened map app. The press checks the
 * coordinates, gathers the installed apps and then opens the phone's own choice, the single app or
 * a sheet, depending on whether there are none, one or several. An app is reported to analytics
 * only once its opening has succeeded.
 */
import { mapLinks, useT } from 'attendee-common';
import { Actionsheet, ActionsheetBackdrop, ActionsheetContent } from 'pellucine';
import { type ReactNode, useState } from 'react';
import { Platform } from 'react-native';
import { trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { getAllAvailableMapApps, type MapAppOption } from './getAllAvailableMapApps';
import { MapAppSelectionSheet } from './MapAppSelectionSheet';
import { sortMapAppsByPriority } from './sortMapAppsByPriority';

/** The platform writes coordinates as decimal texts. */
type Coordinate = string | number | null | undefined;

interface Props {
  latitude: Coordinate;
  longitude: Coordinate;
  venueName: string;
  /** Draws the control that starts the choice. */
  children: (control: { onPress: () => void }) => ReactNode;
}

/** Opens the venue in the phone's map, transit or ride app, and asks which where there are several. */
export function MapAppSelector({ latitude, longitude, venueName, children }: Props) {
  const t = useT();
  // Stays filled after the sheet closes; visibility is kept apart from it.
  const [apps, setApps] = useState<MapAppOption[]>([]);
  const [isSheetVisible, setSheetVisible] = useState(false);

  async function openMap() {
    // A place without coordinates is ordinary and ends here without a complaint.
    if (!latitude || !longitude) return;
    // "37.80" becomes 37.8 and "north" becomes NaN, which the next check catches. An empty venue
    // name turns into undefined, so that no app is handed an empty title.
    const place = {
      latitude: Number.parseFloat(String(latitude)),
      longitude: Number.parseFloat(String(longitude)),
      title: venueName || undefined,
    };
    if (!Number.isFinite(place.latitude) || !Number.isFinite(place.longitude)) {
      console.error('Invalid coordinates:', latitude, longitude);
      return;
    }
    // The press handler is not awaited by its control, so failures have to be caught and logged
    // here.
    try {
      const available = inOrder(await getAllAvailableMapApps(place.latitude, place.longitude, place.title));
      const [first, ...others] = available;
      if (!first) {
        await mapLinks.showLocation(place, {
          title: t('Open in Maps', { _context: 'Dialog title for opening map' }),
          message: t('What app would you like to use?', {
            _context: 'Dialog message for selecting map app',
          }),
          cancel: t('Cancel', { _context: 'Cancel button text' }),
        });
        trackChoice('native');
      } else if (others.length === 0) {
        await first.open();
        trackChoice(first.name);
      } else {
        // The list is set along with the visibility, so the sheet opens with the current apps.
        setApps(available);
        setSheetVisible(true);
      }
    } catch (error) {
      console.error('Error opening map:', error);
    }
  }

  // On failure it returns before closing the sheet, which leaves the user free to pick another
  // app.
  async function openApp(app: MapAppOption) {
    try {
      await app.open();
    } catch (error) {
      console.error(`Error opening ${app.name}:`, error);
      return;
    }
    setSheetVisible(false);
    trackChoice(app.name);
  }

  const closeSheet = () => setSheetVisible(false);
  return (
    <>
      {children({ onPress: openMap })}
      <Actionsheet isOpen={isSheetVisible} onClose={closeSheet}>
        <ActionsheetBackdrop backgroundColor="$black" />
        <ActionsheetContent
          accessibilityLabel={t('Open in Maps', { _context: 'Dialog title for opening map' })}
        >
          <MapAppSelectionSheet apps={apps} onClose={closeSheet} onSelectApp={openApp} />
        </ActionsheetContent>
      </Actionsheet>
    </>
  );
}

/** Who has another map app on an iPhone has chosen it over the one that came along. */
function inOrder(apps: MapAppOption[]) {
  // Sorting changes the list in place, which is fine for the fresh array passed in. On an iPhone,
  // Google Maps, Apple Maps, Cabify then becomes Google Maps, Cabify, Apple Maps.
  const sorted = sortMapAppsByPriority(apps);
  if (Platform.OS !== 'ios') return sorted;
  const isPreinstalled = ({ id }: MapAppOption) => id === 'apple-maps';
  return [...sorted.filter(app => !isPreinstalled(app)), ...sorted.filter(isPreinstalled)];
}

const trackChoice = (mapApp: string) => trackEvent({ action: HEAP_EVENTS.VIEW_MAP, params: { mapApp } });
