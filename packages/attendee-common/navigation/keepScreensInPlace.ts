import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

/**
 * For a stack with `getId`, as its `UNSTABLE_router`. The library moves a screen to the top that is open further down.
 * iOS then leaves a picture over the screen that was there, which can't be used any more. So such a screen opens once
 * more: only the one in sight counts as open.
 */
export function keepScreensInPlace<Routes extends ParamListBase, Action extends NavigationAction>(
  router: Router<StackNavigationState<Routes>, Action>,
): Partial<typeof router> {
  return {
    getStateForAction(state, action, options) {
      const { pop } = (action.payload ?? {}) as { pop?: boolean };
      if (action.type !== 'NAVIGATE' || pop) return router.getStateForAction(state, action, options);
      const top = { ...state, index: 0, routes: state.routes.slice(-1) };
      const next = router.getStateForAction(top, action, options) as typeof state | null;
      const routes = [...state.routes.slice(0, -1), ...(next?.routes ?? [])];
      return next && { ...next, index: routes.length - 1, routes };
    },
  };
}
