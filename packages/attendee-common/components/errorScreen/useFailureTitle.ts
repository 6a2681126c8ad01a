import { useAnnouncement } from 'pellucine';
import { useState } from 'react';
import { useIsOffline } from '../../device/useIsOffline';
import { useT } from '../../translations/useT';

/** The title of what stands in for content that failed to load. `otherwise` is for a phone that is online. */
export function useFailureTitle(otherwise?: string): string {
  const t = useT();
  return useIsOffline() ? t('You’re offline') : (otherwise ?? t('Something went wrong'));
}

/** Reads the title out once. When it changes with the network, its list may have long been out of sight. */
export function useFailureAnnouncement(title: string) {
  const [atFirst] = useState(title);
  useAnnouncement(atFirst);
}
