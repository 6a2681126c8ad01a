import { useAuthenticationState } from 'attendee-common';

/** Whether the user is signed in, as the root's `AuthenticationProvider` has it. */
export function useAuth() {
  const { authState, authLoading = true } = useAuthenticationState();
  return { loggedIn: authState?.isAuthenticated, token: authState?.authToken, loading: authLoading };
}
