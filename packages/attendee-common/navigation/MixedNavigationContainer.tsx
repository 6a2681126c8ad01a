import {
  CommonActions,
  type InitialState,
  type NavigationAction,
  NavigationIndependentTree,
  type NavigationState,
} from '@react-navigation/native';
import { StackInFrontContext, useIsScreenInFront } from 'pellucine';
import { type ReactNode, useContext, useEffect, useEffectEvent, useRef, useState } from 'react';
import { View } from 'react-native';
import { FOCUS_EVENT_TYPE, type NavigationEvent, SET_ROUTE_EVENT_TYPE } from '../host';
import { IdentifierContext } from './IdentifierContext';
import { NativeNavigation } from './NativeNavigation';
import { type Navigator, NavigatorContainer } from './NavigatorContainer';
import { NewScreenShield } from './NewScreenShield';
import { type Linking, stateFromPath } from './stateFromPath';
import { EmbeddedStacksContext, useBackButton } from './useBackButton';
import { ContainerFocusContext } from './useContainerFocus';
import { useUserReturn } from './useUserReturn';

interface Props {
  /** The native container that holds the root. Defaults to the enclosing container's. */
  identifier?: string;
  /** A path, possibly with a query, where the stack starts. */
  initialRoute?: string;
  linking?: Linking;
  /** The routes on which the host hides its tab bar. */
  fullScreenPages?: readonly string[];
  /** For a feature's stack that is embedded in a screen of another. */
  independent?: boolean;
  /** Where the stack starts when `initialRoute` matches no route. */
  initialState?: InitialState;
  onStateChange?(state: NavigationState | undefined): void;
  onUnhandledAction?(action: NavigationAction): void;
  /** The stack navigator. */
  children: ReactNode;
}

/** Binds the stack of a feature root to the native container in which the host mounted it. */
export function MixedNavigationContainer({
  identifier: ownIdentifier,
  initialRoute,
  linking,
  fullScreenPages,
  independent = false,
  initialState,
  onStateChange,
  onUnhandledAction,
  children,
}: Props) {
  const enclosingIdentifier = useContext(IdentifierContext);
  const identifier = ownIdentifier ?? enclosingIdentifier;
  const isEnclosingScreenInFront = useIsScreenInFront();
  const navigator = useRef<Navigator>(null);
  const [startState] = useState(
    () => (initialRoute ? stateFromPath(initialRoute, linking) : undefined) ?? initialState,
  );
  const [hasRoutesBelow, setHasRoutesBelow] = useState(false);
  const { embeddedStacks, hasFocus, setNativeFocus } = useBackButton({
    navigator,
    identifier,
    hasRoutesBelow,
  });

  function showRoute(path: string) {
    const state = stateFromPath(path, linking);
    const route = state?.routes[state.index ?? 0];
    if (!route) return;
    navigator.current?.dispatch(CommonActions.navigate(route.name, route.params, { merge: true }));
  }

  const followHost = useEffectEvent((event: NavigationEvent) => {
    if (event.identifier !== identifier) return;
    if (event.type === FOCUS_EVENT_TYPE) setNativeFocus(event.hasFocus === true);
    if (event.type === SET_ROUTE_EVENT_TYPE) showRoute(event.route);
  });
  useEffect(() => NativeNavigation.subscribe(event => followHost(event)), []);

  const isTabBarHidden = useRef(false);

  function isFullScreen(state: NavigationState | undefined) {
    const shown = state?.routes[state.index]?.name;
    return shown !== undefined && fullScreenPages?.includes(shown) === true;
  }

  function followStack(state: NavigationState | undefined) {
    isTabBarHidden.current = isFullScreen(state);
    if (identifier) NativeNavigation.setTabBarHidden(identifier, isTabBarHidden.current);
    setHasRoutesBelow(state !== undefined && state.routes.length > 1);
  }

  // The shown route can enter or leave `fullScreenPages` while the stack stays as it is.
  useEffect(() => {
    const state = navigator.current?.isReady() ? navigator.current.getRootState() : undefined;
    if (state && isFullScreen(state) !== isTabBarHidden.current) followStack(state);
  });

  const container = (
    <IdentifierContext value={identifier}>
      <ContainerFocusContext value={hasFocus}>
        {!independent && <SafeAreaCheck hasRoutesBelow={hasRoutesBelow} />}
        <EmbeddedStacksContext value={embeddedStacks}>
          <NavigatorContainer
            ref={navigator}
            linking={linking}
            initialState={startState}
            onReady={() => {
              followStack(navigator.current?.getRootState());
              NativeNavigation.navigationReady(identifier ?? '');
            }}
            onStateChange={state => {
              followStack(state);
              onStateChange?.(state);
            }}
            onUnhandledAction={onUnhandledAction}
          >
            <StackInFrontContext value={hasFocus !== false && isEnclosingScreenInFront}>
              <NewScreenShield>{children}</NewScreenShield>
            </StackInFrontContext>
          </NavigatorContainer>
        </EmbeddedStacksContext>
      </ContainerFocusContext>
    </IdentifierContext>
  );
  return independent ? <NavigationIndependentTree>{container}</NavigationIndependentTree> : container;
}

/**
 * Out of sight, a safe area measures 0 on iOS, and the right one isn't always reported on the user's return. The root's
 * `SafeAreaProvider` measures again when it gets a new subview, so no native view may stand between it and this one.
 */
function SafeAreaCheck({ hasRoutesBelow }: { hasRoutesBelow: boolean }) {
  const [returns, setReturns] = useState(0);
  useUserReturn(() => setReturns(returns + 1));
  // A full-screen page of the root's own also takes it out of sight.
  return <View key={`${returns} ${hasRoutesBelow}`} collapsable={false} style={{ position: 'absolute' }} />;
}
