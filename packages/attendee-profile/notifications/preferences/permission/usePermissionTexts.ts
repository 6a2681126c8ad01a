import { useT } from 'attendee-common';

/** The banner and the sheet say the same. */
export function usePermissionTexts() {
  const t = useT();
  return {
    title: t('Turn on push notifications'),
    text: t(
      'To receive notifications from Quorvia about your events and tickets, please allow push notifications in Settings.',
    ),
    openSettings: t('Open Settings'),
  };
}
