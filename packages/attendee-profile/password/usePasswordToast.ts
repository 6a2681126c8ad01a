import { useT } from 'attendee-common';
import { useToastWithIcon } from '../toasts/useToastWithIcon';

export function usePasswordToast() {
  const t = useT();
  return useToastWithIcon({
    successMessage: t('Password saved'),
    errorMessage: t('Something went wrong - please try again'),
  });
}
