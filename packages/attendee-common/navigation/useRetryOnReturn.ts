import { useIsOffline } from '../device/useIsOffline';
import { useUserReturn } from './useUserReturn';

/** Starts a failed load again when the user comes back to the app or to the root, or the network to the phone. */
export function useRetryOnReturn(hasFailed: boolean, retry: () => void) {
  useUserReturn(() => {
    if (hasFailed) retry();
  }, useIsOffline());
}
