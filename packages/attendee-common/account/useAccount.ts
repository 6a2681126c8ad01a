import { useSyncExternalStore } from 'react';
import { currentAccount, followAccount } from './accountScope';
import type { Account } from './nextAccount';

/** Who is here, for components. */
export const useAccount = (): Account => useSyncExternalStore(followAccount, currentAccount);
