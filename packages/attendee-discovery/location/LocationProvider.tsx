import { analyticsClient, ExperimentsClient, onUserLeft, type QVLocation } from 'attendee-common';
import { createContext, type ReactNode, use, useEffect, useState } from 'react';
import { isGpsLocation } from './model/isGpsLocation';

export interface LocationState {
  /** Where the tab searches. */
  location: QVLocation | null;
  setLocation(location: QVLocation | null): void;
  /** The place around the device, from GPS. */
  userCurrentLocation: QVLocation | null;
  setUserCurrentLocation(location: QVLocation | null): void;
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
  const [location, setLocation] = useState<QVLocation | null>(null);
  const [userCurrentLocation, setUserCurrentLocation] = useState<QVLocation | null>(null);
  const [locationPermissionGranted, setLocationPermissionGranted] = useState(false);
  const [initialLocationChecked, setInitialLocationChecked] = useState(false);
  const [locationInput, setLocationInput] = useState('');
  const [customRadius, setCustomRadius] = useState<number>();
  const [separateLocationEnabled, setSeparateLocationEnabled] = useState(false);

  useEffect(() => {
    if (location) trackLocationChange(location);
  }, [location]);

  // What one user typed is not for the next.
  useEffect(() => onUserLeft(() => setLocationInput('')), []);

  return (
    <LocationContext
      value={{
        location,
        setLocation,
        userCurrentLocation,
        setUserCurrentLocation,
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
