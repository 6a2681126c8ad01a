import Geolocation from '@react-native-community/geolocation';
import { Platform } from 'react-native';
import { pause } from '../timeLimits/pause';
import { PositionError } from './PositionError';

export interface Position {
  latitude: number;
  longitude: number;
}

interface PositionRequest {
  /** Milliseconds to wait for a fix. */
  timeout: number;
  /** How old, in milliseconds, a known fix may be. */
  maximumAge: number;
}

export interface Positioning {
  /** One fix, as exact as the user allows. Never asks for the permission. Rejects with a `PositionError`. */
  current(request: PositionRequest): Promise<Position>;
}

export const position: Positioning = {
  async current(request) {
    // Left to itself, the library asks for the exact position again after the user has chosen "Approximate".
    Geolocation.setRNConfiguration({ skipPermissionRequests: true, enableBackgroundLocationUpdates: false });
    const exact = takeFix(request, { enableHighAccuracy: true });
    if (Platform.OS !== 'android') return exact;
    // There, high accuracy means GPS, which finds nothing indoors or with the approximate permission.
    const approximate = takeFix(request, { enableHighAccuracy: false });
    // Its failure counts only if the exact one fails, too.
    approximate.catch(() => {});
    const approximateLater = pause(GPS_LEAD_MS).then(() => approximate);
    return Promise.race([exact, approximateLater.catch(() => exact)]).catch(() => approximate);
  },
};

/** How long the exact position may take before the approximate one will do. */
const GPS_LEAD_MS = 2000;

function takeFix(request: PositionRequest, accuracy: { enableHighAccuracy: boolean }): Promise<Position> {
  return new Promise((resolve, reject) => {
    Geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ code, message }) => reject(new PositionError(code, message)),
      { ...request, ...accuracy },
    );
  });
}
