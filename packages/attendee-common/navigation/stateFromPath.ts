import { getStateFromPath, type LinkingOptions, type ParamListBase } from '@react-navigation/native';
import { Logger } from '../logger/Logger';

export type Linking = LinkingOptions<ParamListBase>;

type PathState = NonNullable<ReturnType<typeof getStateFromPath>>;

/**
 * Without a linking config, the path's segments are route names. Returns undefined if no route matches.
 * A path can be somebody else's link, so every parameter is a text, and none steers the navigators below its route.
 */
export function stateFromPath(path: string, linking?: Linking): PathState | undefined {
  try {
    const state = (linking?.getStateFromPath ?? getStateFromPath)(path, linking?.config);
    return state && withTexts(state);
  } catch (error) {
    Logger.log('Unreadable path', error);
    return undefined;
  }
}

const withTexts = (state: PathState): PathState =>
  ({
    ...state,
    routes: state.routes.map(route => ({
      ...route,
      ...(route.params && { params: textsOf(route.params) }),
      ...(route.state && { state: withTexts(route.state) }),
    })),
  }) as PathState;

/** A name that a query repeats comes as a list. */
const textsOf = (params: object) =>
  Object.fromEntries(
    Object.entries(params)
      .filter(([name]) => !NAVIGATOR_PARAMS.has(name))
      .map(([name, value]) => [name, Array.isArray(value) ? value[0] : value]),
  );

/** A route that holds a navigator would open another screen by these. */
const NAVIGATOR_PARAMS = new Set(['screen', 'state', 'initial']);
