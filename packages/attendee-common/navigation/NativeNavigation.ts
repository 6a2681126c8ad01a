import { NativeEventEmitter, type NativeModule } from 'react-native';
import { hostModules, type NavigationEvent } from '../host';

/** The host's navigation: opens and closes native containers, and tells what happens to them. */
export const NativeNavigation = {
  /** Each listener is attached to the host by itself: the host repeats the current focus for every new one. */
  subscribe(listener: (event: NavigationEvent) => void): () => void {
    const emitter = new NativeEventEmitter(hostModules.NativeNavigation as unknown as NativeModule);
    const subscription = emitter.addListener('navigationEvent', listener);
    return () => subscription.remove();
  },

  /** Hands a back press to the host. Answers false where the host takes none. */
  onBack(identifier: string): boolean {
    const { onBack } = hostModules.NativeNavigation;
    onBack?.(identifier);
    return onBack !== undefined;
  },

  setTabBarHidden(identifier: string, hidden: boolean) {
    hostModules.NativeNavigation.setTabBarHidden(identifier, hidden);
  },

  navigationReady(identifier: string) {
    hostModules.NativeNavigation.navigationReady(identifier);
  },

  navigateTo(path: string, params?: Record<string, unknown>) {
    hostModules.NativeNavigation.navigateTo(path, params);
  },

  close(identifier: string) {
    hostModules.NativeNavigation.close(identifier);
  },
};
