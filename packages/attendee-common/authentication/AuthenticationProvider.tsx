import { createContext, type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { Logger } from '../logger/Logger';
import { useMixedFocusEffect } from '../navigation/useMixedFocusEffect';
import { Authentication } from './Authentication';

export interface AuthState {
  isAuthenticated: boolean;
  /** Absent when signed out or not yet read. */
  authToken?: string;
}

interface AuthenticationContextValue {
  authState: AuthState;
  setAuthState(authState: AuthState): void;
  authStateLoading: boolean;
}

export const AuthenticationContext = createContext<AuthenticationContextValue | undefined>(undefined);

/** Mirrors the host's sign-in for the screens of one root; stands inside the root's navigation container. */
export function AuthenticationProvider({ children }: { children: ReactNode }) {
  const [authState, setAuthState] = useState<AuthState>({ isAuthenticated: false });
  const [authStateLoading, setAuthStateLoading] = useState(true);
  const hasHeardFromHost = useRef(false);
  const leaveFirstPlace = useRef<() => void>(undefined);

  // One identity for the provider's life: by it the first in line is recognised among the subscribers.
  const followHost = useCallback((isAuthenticated: boolean, authToken?: string) => {
    hasHeardFromHost.current = true;
    setAuthState({ isAuthenticated, authToken });
    setAuthStateLoading(false);
  }, []);

  useEffect(() => {
    const unsubscribe = Authentication.subscribeState(followHost);
    readAuthState(state => {
      // What was read may be older than what the host has told since.
      if (hasHeardFromHost.current) return;
      setAuthState(state);
      setAuthStateLoading(false);
    });
    return unsubscribe;
  }, [followHost]);

  const hearFirst = useCallback(() => {
    leaveFirstPlace.current = Authentication.registerPriorityListener(followHost);
    return () => {
      if (!leaveFirstPlace.current) console.warn('⚠️ [PRIORITY] - no priority listener to unregister');
      leaveFirstPlace.current?.();
      leaveFirstPlace.current = undefined;
    };
  }, [followHost]);
  useMixedFocusEffect(hearFirst, true);

  return (
    <AuthenticationContext value={{ authState, setAuthState, authStateLoading }}>
      {children}
    </AuthenticationContext>
  );
}

/** Both values are absent outside a provider: callers take that as signed out and still loading. */
export function useAuthenticationState() {
  const provided = useContext(AuthenticationContext);
  return { authState: provided?.authState, authLoading: provided?.authStateLoading };
}

export function useLogout() {
  const provided = useContext(AuthenticationContext);
  return {
    /** The screens of this root are signed out at once, before the host has answered. */
    async logout() {
      provided?.setAuthState({ isAuthenticated: false });
      try {
        await Authentication.logout();
      } catch (error) {
        Logger.log('Failed to logout:', error);
        // The user may still be signed in.
        if (provided) readAuthState(provided.setAuthState);
      }
    },
  };
}

const TOKEN_TIMEOUT_MS = 1000;

/** The host may be renewing the token over a bad network. Saved tickets need none, so a slow one is reported later. */
async function readAuthState(report: (state: AuthState) => void) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let isReported = false;
  try {
    const isAuthenticated = await Authentication.isAuthenticated();
    timer = setTimeout(() => {
      isReported = true;
      report({ isAuthenticated });
    }, TOKEN_TIMEOUT_MS);
    report({ isAuthenticated, authToken: await Authentication.getAuthenticationToken() });
  } catch {
    // A renewal that times out must not take a ticket off the screen.
    if (!isReported) report({ isAuthenticated: false });
  } finally {
    clearTimeout(timer);
  }
}
