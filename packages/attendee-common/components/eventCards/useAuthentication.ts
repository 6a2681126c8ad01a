import { useEffect, useState } from 'react';
import { Authentication } from '../../authentication/Authentication';

/** The user's sign-in, for a card that may stand in any root; false until the host has answered. */
export function useAuthentication() {
  const [isAuthenticated, setIsAuthenticated] = useState(false);
  useEffect(() => {
    let isAwaited = true;
    const unsubscribe = Authentication.subscribe(isSignedIn => {
      // What was asked before may be answered with what no longer holds.
      isAwaited = false;
      setIsAuthenticated(isSignedIn);
    });
    Authentication.isAuthenticated().then(
      isSignedIn => isAwaited && setIsAuthenticated(isSignedIn),
      () => {},
    );
    return () => {
      isAwaited = false;
      unsubscribe();
    };
  }, []);
  return { isAuthenticated };
}
