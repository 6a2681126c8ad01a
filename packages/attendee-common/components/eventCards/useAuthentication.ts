import { isSignedIn } from '../../account/nextAccount';
import { useAccount } from '../../account/useAccount';

/** The user's sign-in, for a card that may stand in any root; false until the host has answered. */
export const useAuthentication = () => ({ isAuthenticated: isSignedIn(useAccount()) });
