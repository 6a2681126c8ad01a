import { createContext, type ReactNode, useCallback, useContext, useEffect, useRef, useState } from 'react';
import { currentSession, lookUpAccount, onSessionChange } from '../account/accountScope';
import { isSignedIn } from '../account/nextAccount';
import { useAccount } from '../account/useAccount';
import { useLatest } from '../interaction/useLatest';
import { Logger } from '../logger/Logger';
import { useMixedFocusEffect } from '../navigation/useMixedFocusEffect';
import { useRetryOnReturn } from '../navigation/useRetryOnReturn';
import { useStableCallback } from '../navigation/useStableCallback';
import { startTimeLimit } from '../timeLimits/startTimeLimit';
import { timeLimits } from '../timeLimits/timeLimits';
import { withTimeLimit } from '../timeLimits/withTimeLimit';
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

/** Gives the screens of one root the user's sign-in and token; stands inside the root's navigation container. */
export function AuthenticationProvider({ children }: { children: ReactNode }) {
  const account = useAccount();
  const isAuthenticated = isSignedIn(account);
  /** Counts only while the account is signed in. `isAuthenticated` is false while this root is signing the user out. */
  const [signIn, setSignIn] = useState<AuthState>({ isAuthenticated: true });
  const [authStateLoading, setAuthStateLoading] = useState(true);
  const reading = useLatest();
  const unregisterPriority = useRef<() => void>(undefined);

  // Keeps its identity, by which `registerPriorityListener` finds it among the subscribers.
  const followHost = useStableCallback((_isAuthenticated: boolean, authToken?: string) => {
    // What is being read may be older.
    reading.drop();
    setSignIn({ isAuthenticated: true, authToken });
    setAuthStateLoading(false);
  });

  const readToken = useStableCallback(async () => {
    const { isLatest } = reading.start();
    // The host may be renewing it over a bad network, or fail to. Saved tickets need none.
    const cancelLimit = startTimeLimit(() => setAuthStateLoading(false), RESPONSE_TIMEOUT_MS);
    const authToken = await Authentication.getAuthenticationToken().catch(() => undefined);
    cancelLimit();
    if (!isLatest()) return;
    if (authToken) setSignIn({ isAuthenticated: true, authToken });
    setAuthStateLoading(false);
  });

  const readSignIn = useStableCallback(async () => {
    const { isLatest } = reading.start();
    // A host that is slow to confirm a known user must not keep them from their tickets.
    const limit = account.status === 'starting' ? timeLimits.request : RESPONSE_TIMEOUT_MS;
    await withTimeLimit(lookUpAccount(), limit).catch(() => undefined);
    if (isLatest()) await readToken();
  });

  useEffect(() => {
    readSignIn();
    return Authentication.subscribeState(followHost);
  }, [followHost, readSignIn]);

  const startOver = useStableCallback(() => {
    // The token may be the former user's.
    setSignIn({ isAuthenticated: true });
    readToken();
  });
  useEffect(() => onSessionChange(startOver), [startOver]);

  const isIncomplete = account.status !== 'user' || !signIn.authToken;
  useRetryOnReturn(isAuthenticated && signIn.isAuthenticated && isIncomplete, readSignIn);

  const registerPriority = useCallback(() => {
    unregisterPriority.current = Authentication.registerPriorityListener(followHost);
    return () => {
      if (!unregisterPriority.current) console.warn('⚠️ [PRIORITY] - no priority listener to unregister');
      unregisterPriority.current?.();
      unregisterPriority.current = undefined;
    };
  }, [followHost]);
  useMixedFocusEffect(registerPriority, true);

  const authState = isAuthenticated ? signIn : SIGNED_OUT;
  return (
    <AuthenticationContext value={{ authState, setAuthState: setSignIn, authStateLoading }}>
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
      const session = currentSession();
      provided?.setAuthState(SIGNED_OUT);
      try {
        await Authentication.logout();
      } catch (error) {
        Logger.log('Failed to logout:', error);
        // The user may still be signed in.
        if (session === currentSession()) provided?.setAuthState(provided.authState);
        lookUpAccount();
      }
    },
  };
}

const SIGNED_OUT: AuthState = { isAuthenticated: false };

const RESPONSE_TIMEOUT_MS = 1000;
