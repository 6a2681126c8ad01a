/*
 * Confirms a finished save with a check mark and a short message; `useSaveName` renders it.
 */
import { useT } from 'attendee-common';
import { Icon, icons, Toast, ToastTitle } from 'pellucine';

export function AccountToast() {
  const t = useT();
  return (
    <Toast bg="$white" alignItems="center" gap="$2">
      <Icon as={icons.Check} />
      <ToastTitle>{t('Your changes were saved')}</ToastTitle>
    </Toast>
  );
}
