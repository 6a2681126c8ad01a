import Geolocation from '@react-native-community/geolocation';
import { Platform } from 'react-native';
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
    try {
      return await takeFix(request, { enableHighAccuracy: true });
    } catch (error) {
      // On Android high accuracy means GPS, which is unavailable with the approximate permission.
      if (Platform.OS !== 'android' || (error as PositionError).code !== UNAVAILABLE) throw error;
      return takeFix(request, { enableHighAccuracy: false });
    }
  },
};

const UNAVAILABLE = 2;

function takeFix(request: PositionRequest, accuracy: { enableHighAccuracy: boolean }): Promise<Position> {
  return new Promise((resolve, reject) => {
    Geolocation.getCurrentPosition(
      ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
      ({ code, message }) => reject(new PositionError(code, message)),
      { ...request, ...accuracy },
    );
  });
}
