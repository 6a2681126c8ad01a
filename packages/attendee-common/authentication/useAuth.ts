import { useAuthenticationState } from './AuthenticationProvider';

/** Who is there, for the screens of this root. Outside a provider of the sign-in it stays loading. */
export function useAuth() {
  const { authState, authLoading } = useAuthenticationState();
  return {
    loading: authLoading ?? true,
    loggedIn: authState?.isAuthenticated === true,
    token: authState?.authToken,
  };
}
