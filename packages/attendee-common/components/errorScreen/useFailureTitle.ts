import { useIsOffline } from '../../device/useIsOffline';
import { useT } from '../../translations/useT';

/** The title of what stands in for content that failed to load. `otherwise` is for a phone that is online. */
export function useFailureTitle(otherwise?: string): string {
  const t = useT();
  return useIsOffline() ? t('You’re offline') : (otherwise ?? t('Something went wrong'));
}
