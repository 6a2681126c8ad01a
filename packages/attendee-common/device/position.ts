import Geolocation, { type GeolocationResponse } from '@react-native-community/geolocation';
import { Platform } from 'react-native';
import { pause } from '../timeLimits/pause';
import { startTimeLimit } from '../timeLimits/startTimeLimit';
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
    if (Platform.OS !== 'android') {
      fixOnIos ??= takeFix(request, { enableHighAccuracy: true }).finally(() => {
        fixOnIos = undefined;
      });
      return fixOnIos;
    }
    const exact = takeFix(request, { enableHighAccuracy: true });
    // There, high accuracy means GPS, which finds nothing indoors or with the approximate permission.
    const approximate = takeFix(request, { enableHighAccuracy: false });
    // Its failure counts only if the exact one fails, too.
    approximate.catch(() => {});
    const approximateLater = pause(GPS_LEAD_MS).then(() => approximate);
    return Promise.race([exact, approximateLater.catch(() => exact)]).catch(() => approximate);
  },
};

/** Shared by all who ask meanwhile: another request to the library would end the watch of the first. */
let fixOnIos: Promise<Position> | undefined;

/** How long the exact position may take before the approximate one will do. */
const GPS_LEAD_MS = 2000;

function takeFix(request: PositionRequest, accuracy: { enableHighAccuracy: boolean }): Promise<Position> {
  return new Promise((resolve, reject) => {
    Geolocation.getCurrentPosition(
      fix => resolve(Platform.OS === 'ios' ? renewFix(fix, request) : positionOf(fix)),
      ({ code, message }) => reject(new PositionError(code, message)),
      { ...request, ...accuracy },
    );
  });
}

/** iOS first reports the last fix that it knew, whatever its age: it can be from before a flight. */
async function renewFix(known: GeolocationResponse, { maximumAge }: PositionRequest): Promise<Position> {
  const isNew = ({ timestamp }: GeolocationResponse) => Date.now() - timestamp <= maximumAge;
  if (isNew(known)) return positionOf(known);
  return new Promise(resolve => {
    const take = (fix: GeolocationResponse) => {
      cancelLimit();
      Geolocation.clearWatch(watch);
      resolve(positionOf(fix));
    };
    const cancelLimit = startTimeLimit(() => take(known), NEW_FIX_LIMIT_MS);
    const watch = Geolocation.watchPosition(
      fix => isNew(fix) && take(fix),
      () => {},
      // Otherwise it would report only somebody who moves.
      { enableHighAccuracy: true, distanceFilter: 0 },
    );
  });
}

const NEW_FIX_LIMIT_MS = 5000;

const positionOf = ({ coords: { latitude, longitude } }: GeolocationResponse) => ({ latitude, longitude });
