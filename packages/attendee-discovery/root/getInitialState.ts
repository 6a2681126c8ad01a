import { getStateFromPath, type InitialState } from '@react-navigation/native';

const HOME = { name: 'HomeScreen' };

/** Puts the home screen below a screen that a link opens: it finds the location, and back leads to it. */
export function getInitialState(initialRoute: string | undefined): InitialState | undefined {
  const route = initialRoute ? getStateFromPath(initialRoute)?.routes[0] : undefined;
  return route && route.name !== HOME.name ? { index: 1, routes: [HOME, route] } : undefined;
}
