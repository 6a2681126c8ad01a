import { useAuthenticationState } from 'attendee-common';

export function useIsUserLoggedIn() {
  const { authState, authLoading = true } = useAuthenticationState();
  return { loggedIn: authState?.isAuthenticated ?? false, loading: authLoading };
}
