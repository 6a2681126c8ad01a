import { HostEventSubscribers, hostModules } from '../host';
import { type AuthStateHandler, AuthStateSubscribers } from './AuthStateSubscribers';

const signInEvents = new HostEventSubscribers('AuthenticationEventEmitter', 'authenticationEvent');
const stateEvents = new HostEventSubscribers('AuthenticationEventEmitter', 'authenticationStateEvent');
const stateSubscribers = new AuthStateSubscribers();
let logsSignIns = false;
let followsState = false;

/** The host owns the user's sign-in and access token; this is the script side's one way to both. */
export const Authentication = {
  isAuthenticated(): Promise<boolean> {
    return hostModules.AuthenticationBridge.isAuthenticated();
  },

  subscribe(callback: (isAuthenticated: boolean) => void): () => void {
    if (!logsSignIns) {
      logsSignIns = true;
      signInEvents.subscribe(isAuthenticated => console.log(`isAuthenticated: ${isAuthenticated}`));
    }
    return signInEvents.subscribe(callback);
  },

  subscribeState(callback: AuthStateHandler): () => void {
    if (!followsState) {
      followsState = true;
      stateEvents.subscribe(({ isAuthenticated, authToken }) =>
        stateSubscribers.notify(isAuthenticated, authToken),
      );
    }
    return stateSubscribers.subscribe(callback);
  },

  /** This handler hears of a state change before every subscriber, until another takes its place. */
  registerPriorityListener(handler: AuthStateHandler): () => void {
    return stateSubscribers.putFirst(handler);
  },

  /** Undefined for a guest. */
  async getAuthenticationToken(): Promise<string | undefined> {
    return (await hostModules.AuthenticationBridge.getAuthenticationToken()) ?? undefined;
  },

  setAuthenticationToken(token: string): Promise<unknown> {
    const isSet = hostModules.AuthenticationBridge.setToken(token);
    // The host sends no event for a token that it was given. Told at once: nobody can have signed out yet.
    stateSubscribers.notify(true, token);
    return isSet;
  },

  logout(): void | Promise<void> {
    return hostModules.AuthenticationBridge.logout();
  },

  /** Delivers a change as the host's event would, once somebody follows the state. */
  _simulateAuthStateChange(isAuthenticated: boolean, authToken?: string) {
    if (followsState) stateSubscribers.notify(isAuthenticated, authToken);
  },

  _resetForTesting() {
    signInEvents.clear();
    stateEvents.clear();
    stateSubscribers.clear();
    logsSignIns = false;
    followsState = false;
  },
};
