/*
 * Reduces the shared authentication state to two booleans. Missing values read as logged out and
 * still loading, so check `loading` first.
 */
import { useAuthenticationState } from 'attendee-common';

export function useAuth() {
  const { authState, authLoading } = useAuthenticationState();
  return { loggedIn: authState?.isAuthenticated ?? false, loading: authLoading ?? true };
}
