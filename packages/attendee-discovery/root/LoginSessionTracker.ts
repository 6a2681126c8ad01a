import { useAuthenticationState } from 'attendee-common';
import { useEffect, useState } from 'react';
import { LoginSession } from './LoginSession';

export function LoginSessionTracker() {
  const { authState, authLoading } = useAuthenticationState();
  const [session] = useState(() => new LoginSession());

  useEffect(() => {
    if (!authLoading) session.record(authState?.isAuthenticated === true);
  }, [authState, authLoading, session]);

  return null;
}
