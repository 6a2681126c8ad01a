import { AccountChangedError, useT } from 'attendee-common';
import { useToastWithIcon } from '../toasts/useToastWithIcon';

export function usePasswordToast() {
  const t = useT();
  const showToast = useToastWithIcon({
    successMessage: t('Password saved'),
    errorMessage: t('Something went wrong - please try again'),
  });
  return {
    confirmSaved: () => showToast('success'),
    /** Says nothing to the next user about a former one's request. */
    reportFailure(error?: unknown) {
      if (!(error instanceof AccountChangedError)) showToast('error');
    },
  };
}
