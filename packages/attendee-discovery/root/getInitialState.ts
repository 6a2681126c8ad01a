import type { InitialState } from '@react-navigation/native';
import { stateFromPath } from 'attendee-common';

const HOME = { name: 'HomeScreen' };

/** Puts the home screen below a screen that a link opens: it finds the location, and back leads to it. */
export function getInitialState(initialRoute: string | undefined): InitialState | undefined {
  const route = initialRoute ? stateFromPath(initialRoute)?.routes[0] : undefined;
  return route && route.name !== HOME.name ? { index: 1, routes: [HOME, route] } : undefined;
}
