import {
  analyticsClient,
  ExperimentsClient,
  onUserLeft,
  onUserReturn,
  type QVLocation,
} from 'attendee-common';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { isGpsLocation } from './model/isGpsLocation';

/** A point on the map has the type "gps" as well, because it is searched in the same way. */
export interface SelectedLocation extends QVLocation {
  isMapPoint?: boolean;
}

export interface LocationState {
  /** Where the tab searches. */
  location: SelectedLocation | null;
  setLocation(location: SelectedLocation | null): void;
  /** The place around the device, from GPS. */
  userCurrentLocation: QVLocation | null;
  setUserCurrentLocation(location: QVLocation | null): void;
  /** The phone has found itself since the user came to the app. Before that they may have taken a flight. */
  isPositionFresh: boolean;
  setPositionFresh(isFresh: boolean): void;
  locationPermissionGranted: boolean;
  setLocationPermissionGranted(granted: boolean): void;
  initialLocationChecked: boolean;
  setInitialLocationChecked(checked: boolean): void;
  /** The text in the location field. */
  locationInput: string;
  setLocationInput(text: string): void;
  /** In kilometres, chosen on the map. */
  customRadius: number | undefined;
  setCustomRadius(radiusKm: number | undefined): void;
  separateLocationEnabled: boolean;
  setSeparateLocationEnabled(enabled: boolean): void;
}

export const LocationContext = createContext<LocationState | undefined>(undefined);

export function LocationProvider({ children }: { children: ReactNode }) {
  const [location, setLocation] = useState<SelectedLocation | null>(null);
  const [userCurrentLocation, setUserCurrentLocation] = useState<QVLocation | null>(null);
  const [isPositionFresh, setPositionFresh] = useState(false);
  const [locationPermissionGranted, setLocationPermissionGranted] = useState(false);
  const [initialLocationChecked, setInitialLocationChecked] = useState(false);
  const [locationInput, setLocationInput] = useState('');
  const [customRadius, setCustomRadius] = useState<number>();
  const [separateLocationEnabled, setSeparateLocationEnabled] = useState(false);

  useEffect(() => {
    if (location) trackLocationChange(location);
  }, [location]);

  useEffect(() => onUserReturn(() => setPositionFresh(false)), []);

  // What one user typed is not for the next.
  useEffect(() => onUserLeft(() => setLocationInput('')), []);

  return (
    <LocationContext
      value={{
        location,
        setLocation,
        userCurrentLocation,
        setUserCurrentLocation,
        isPositionFresh,
        setPositionFresh,
        locationPermissionGranted,
        setLocationPermissionGranted,
        initialLocationChecked,
        setInitialLocationChecked,
        locationInput,
        setLocationInput,
        customRadius,
        setCustomRadius,
        separateLocationEnabled,
        setSeparateLocationEnabled,
      }}
    >
      {children}
    </LocationContext>
  );
}

export function useLocation(): LocationState {
  const state = use(LocationContext);
  if (!state) throw new Error('useLocation must be used within a LocationProvider');
  return state;
}

async function trackLocationChange(location: QVLocation) {
  const properties = { currentLocation: String(isGpsLocation(location)), selectedLocation: location.name };
  try {
    analyticsClient.setUserProperties(properties);
    await ExperimentsClient.setUserProperties(properties);
  } catch (error) {
    console.error('Error tracking location change:', error);
  }
}
