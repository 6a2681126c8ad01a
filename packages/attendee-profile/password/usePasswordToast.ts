import { useT } from 'attendee-common';
import { useToastWithIcon } from './useToastWithIcon';

export function usePasswordToast() {
  const t = useT();
  return useToastWithIcon({
    successMessage: t('Password saved'),
    errorMessage: t('Something went wrong - please try again'),
  });
}
