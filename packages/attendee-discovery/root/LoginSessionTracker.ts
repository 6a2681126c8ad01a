import { useAuthenticationState } from 'attendee-common';
import { useEffect, useState } from 'react';
import { LoginSession } from './LoginSession';

export function LoginSessionTracker() {
  // Not `useAuth`: only the record changes when another user takes over without a sign-out.
  const { authState, authLoading } = useAuthenticationState();
  const [session] = useState(() => new LoginSession());

  useEffect(() => {
    if (!authLoading) session.record(authState?.isAuthenticated === true);
  }, [authState, authLoading, session]);

  return null;
}
