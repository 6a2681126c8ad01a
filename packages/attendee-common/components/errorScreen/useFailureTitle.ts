import { useIsOffline } from '../../device/useIsOffline';
import { useT } from '../../translations/useT';

/** The title of what stands in for content that failed to load. */
export function useFailureTitle(): string {
  const t = useT();
  return useIsOffline() ? t('You’re offline') : t('Something went wrong');
}
