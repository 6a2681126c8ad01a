import { type Position, useExperimentEnabled, useT } from 'attendee-common';
import { createContext, type ReactNode, use, useState } from 'react';
import { Platform } from 'react-native';
import { DISTANCE_EXPERIMENT } from '../../config/experiments';
import { USES_METRIC_SYSTEM } from '../../formatting/deviceValues';
import { useLocation } from '../LocationProvider';
import { DEFAULT_RADIUS_KM } from '../model/getPointRadius';
import { isSamePosition } from '../model/isSamePosition';
import { searchCenter } from '../model/searchCenter';
import { isValidRadius, KILOMETERS, MILES, MIN_RADIUS } from './radiusUnits';

interface MapPicker {
  /** Whether the place list offers the map at all. */
  isEnabled: boolean;
  center: Position;
  setCenter(center: Position): void;
  /** In the device's unit, like `minRadius` and `maxRadius`. */
  radius: number;
  setRadius(radius: number): void;
  radiusInKm: number;
  setRadiusInKm(radiusKm: number): void;
  radiusLabel: string;
  unitsLabel: string;
  minRadius: number;
  maxRadius: number;
  /** Whether the centre differs from that of the search when the map opened. */
  hasMoved: boolean;
  /** Whether there is another centre or radius to apply. */
  hasChangedLocation: boolean;
  isValid: boolean;
  isValidRadius(radiusKm: number): boolean;
}

const MapPickerContext = createContext<MapPicker | undefined>(undefined);

const DEFAULT_CENTER = { latitude: 37.7749, longitude: -122.4194 };

/** The area being chosen on the map. It starts from the search location and doesn't follow it afterwards. */
export function MapPickerProvider({ children }: { children: ReactNode }) {
  const t = useT();
  const locationState = useLocation();
  const { customRadius } = locationState;
  const isEnabled = useIsDistanceExperimentEnabled();
  const [startCenter] = useState(searchCenter(locationState));
  const [center, setCenter] = useState(startCenter ?? DEFAULT_CENTER);
  const [radiusInKm, setRadiusInKm] = useState(customRadius ?? DEFAULT_RADIUS_KM);

  const hasMoved = !isSamePosition(center, startCenter);

  const unit = USES_METRIC_SYSTEM ? KILOMETERS : MILES;
  const radius = unit.fromKm(radiusInKm);
  const labelValues = { distance: radius, _context: 'Distance label' };

  return (
    <MapPickerContext
      value={{
        isEnabled,
        center,
        setCenter,
        radius,
        setRadius: value => setRadiusInKm(unit.toKm(value)),
        radiusInKm,
        setRadiusInKm,
        radiusLabel: USES_METRIC_SYSTEM
          ? t('{distance} kilometers', labelValues)
          : t('{distance} miles', labelValues),
        unitsLabel: USES_METRIC_SYSTEM ? t('kilometers') : t('miles'),
        minRadius: MIN_RADIUS,
        maxRadius: unit.max,
        hasMoved,
        hasChangedLocation: hasMoved || radiusInKm !== (customRadius ?? DEFAULT_RADIUS_KM),
        isValid: isValidRadius(radiusInKm),
        isValidRadius,
      }}
    >
      {children}
    </MapPickerContext>
  );
}

export function useMapPicker(): MapPicker {
  const picker = use(MapPickerContext);
  if (!picker) throw new Error('useMapPicker must be used within a MapPickerProvider');
  return picker;
}

/** Counts as an exposure on every platform, although only iOS takes part. */
function useIsDistanceExperimentEnabled(): boolean {
  return useExperimentEnabled(DISTANCE_EXPERIMENT) && Platform.OS === 'ios';
}
