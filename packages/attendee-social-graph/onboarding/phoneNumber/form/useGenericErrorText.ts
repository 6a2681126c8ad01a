/*
 * Picks the text for a failure without a message of its own, depending on whether the device is
 * offline.
 */
import { useIsOffline, useT } from 'attendee-common';

export function useGenericErrorText() {
  const t = useT();
  return useIsOffline()
    ? t('You’re offline')
    : t('We are having some internal problems, please try again in a few minutes.');
}
