import type { GuidesRoutes, GuidesScreenProps } from './GuidesRoutes';

/** The error screen takes the failed screen's place, also below another one. `navigation.replace` replaces the top. */
export function showErrorInstead<Route extends 'Guide' | 'Profile'>(
  { route, navigation }: GuidesScreenProps<Route>,
  failed: GuidesRoutes['Error'],
) {
  navigation.dispatch({
    type: 'REPLACE',
    payload: { name: 'Error', params: failed },
    source: route.key,
    target: navigation.getState().key,
  });
}
