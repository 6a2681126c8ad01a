import { useNetworkStatus } from '../../device/useNetworkStatus';
import { useT } from '../../translations/useT';

/** The title of what stands in for content that failed to load. */
export function useFailureTitle(): string {
  const t = useT();
  const { isConnected, isInternetReachable } = useNetworkStatus();
  const isOffline = isConnected === false || isInternetReachable === false;
  return isOffline ? t('You’re offline') : t('Something went wrong');
}
