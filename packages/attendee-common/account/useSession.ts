import { useSyncExternalStore } from 'react';
import { currentSession, followAccount } from './accountScope';

/** A number that changes whenever somebody signs in or out. Use it as a key for state that belongs to a user. */
export const useSession = (): number => useSyncExternalStore(followAccount, currentSession);
