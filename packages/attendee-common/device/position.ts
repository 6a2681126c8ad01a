import Geolocation from '@react-native-community/geolocation';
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
  /** One exact fix. Rejects with a `PositionError`. */
  current(request: PositionRequest): Promise<Position>;
}

export const position: Positioning = {
  current: request =>
    new Promise((resolve, reject) => {
      Geolocation.getCurrentPosition(
        ({ coords }) => resolve({ latitude: coords.latitude, longitude: coords.longitude }),
        ({ code, message }) => reject(new PositionError(code, message)),
        { ...request, enableHighAccuracy: true },
      );
    }),
};
