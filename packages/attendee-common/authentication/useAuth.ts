import { useAuthenticationState } from './AuthenticationProvider';

/** Whether somebody is signed in, and their token. Without an `AuthenticationProvider` it stays loading. */
export function useAuth() {
  const { authState, authLoading } = useAuthenticationState();
  return {
    loading: authLoading ?? true,
    loggedIn: authState?.isAuthenticated === true,
    token: authState?.authToken,
  };
}
