import { NativeEventEmitter } from 'react-native';
import { FOCUS_EVENT_TYPE, hostModules, type NavigationEvent } from '../host';
import { Listeners } from '../listeners/Listeners';
import { leaveOnce } from './leaveOnce';

const closing = new Listeners<string>();

/** The container in front; null while the host shows none, and undefined until it has said anything. */
let front: string | null | undefined;

/** The host's navigation: opens and closes native containers, and reports their route and focus events. */
export const NativeNavigation = {
  /** Each subscriber gets its own native listener, because the host repeats the current focus for every new one. */
  subscribe(listener: (event: NavigationEvent) => void): () => void {
    const emitter = new NativeEventEmitter<{ navigationEvent: [NavigationEvent] }>(
      hostModules.NativeNavigation,
    );
    const subscription = emitter.addListener('navigationEvent', event => {
      if (event.type === FOCUS_EVENT_TYPE) {
        if (event.hasFocus) front = event.identifier;
        else if (front === undefined || front === event.identifier) front = null;
      }
      listener(event);
    });
    return () => subscription.remove();
  },

  /** Whether the host shows something else: it may say nothing of a container that it mounts behind another. */
  isHidden: (identifier: string | undefined) =>
    identifier !== undefined && front !== undefined && front !== identifier,

  /** Tells the listener whenever the host says that it shows the container, or no longer does. */
  subscribeToFocus(identifier: string | undefined, listener: (hasFocus: boolean) => void): () => void {
    return NativeNavigation.subscribe(event => {
      if (event.type === FOCUS_EVENT_TYPE && event.identifier === identifier)
        listener(event.hasFocus === true);
    });
  },

  /** Tells the listener whenever the root asks the host to leave the container. */
  subscribeToClosing(identifier: string, listener: () => void): () => void {
    return closing.subscribe(closed => {
      if (closed === identifier) listener();
    });
  },

  /** Passes a back press to the host. Returns false on hosts without `onBack`. */
  onBack(identifier: string): boolean {
    const { onBack } = hostModules.NativeNavigation;
    onBack?.(identifier);
    closing.notify(identifier);
    return onBack !== undefined;
  },

  setTabBarHidden(identifier: string, hidden: boolean) {
    hostModules.NativeNavigation.setTabBarHidden(identifier, hidden);
  },

  navigationReady(identifier: string) {
    hostModules.NativeNavigation.navigationReady(identifier);
  },

  navigateTo(path: string, params?: Record<string, unknown>) {
    leaveOnce([path, params], () => hostModules.NativeNavigation.navigateTo(path, params));
  },

  close(identifier: string) {
    leaveOnce([identifier], () => {
      hostModules.NativeNavigation.close(identifier);
      closing.notify(identifier);
    });
  },
};
