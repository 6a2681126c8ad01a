import {
  CommonActions,
  getActionFromState,
  LinkingContext,
  NavigationContainerRefContext,
  NavigationContext,
} from '@react-navigation/native';
import { useContext } from 'react';
import { NativeNavigation } from './NativeNavigation';
import { stateFromPath } from './stateFromPath';

type LinkTo = (path: string, params?: Record<string, unknown>) => void;

/**
 * Opens a path in place when its first route belongs to the navigator of the calling screen, else through
 * the host. `params` go to the host only; in place, the route's params come from the path's query.
 */
export function useMixedLinkTo(): LinkTo {
  const container = useContext(NavigationContainerRefContext);
  const screen = useContext(NavigationContext);
  const linkingContext = useContext(LinkingContext);

  if (!container) {
    console.warn(
      'useMixedLinkTo was invoked outside a navigation context: all navigations will be passed to the host',
    );
    return (path, params) => {
      console.warn('The link operation was used outside the navigation context');
      NativeNavigation.navigateTo(path, params);
    };
  }

  return (path, params) => {
    const linking = linkingContext.options;
    const target = stateFromPath(path, linking);
    const navigatorState = screen ? screen.getState() : container.getRootState();
    const name = target?.routes[0]?.name;
    if (!target || !name || !navigatorState?.routeNames.includes(name)) {
      NativeNavigation.navigateTo(path, params);
      return;
    }
    (screen ?? container).dispatch(
      getActionFromState(target, linking?.config) ?? CommonActions.reset(target),
    );
  };
}
