/*
 * Words the outcome of a password request as a translated toast, and stays silent when the account
 * has changed meanwhile.
 */
import { AccountChangedError, useT } from 'attendee-common';
import { useToastWithIcon } from '../toasts/useToastWithIcon';

export function usePasswordToast() {
  const t = useT();
  const showToast = useToastWithIcon({
    successMessage: t('Password saved'),
    errorMessage: t('Something went wrong - please try again'),
  });

  return {
    confirmSaved: (message?: string) => showToast('success', message),
    reportFailure(error: unknown, mayBeSaved = false) {
      // The next user has nothing to do with a former one's request.
      if (error instanceof AccountChangedError) return;
      const doubt = t('Something went wrong. Your new password may already be saved.');
      // `undefined` brings up the general failure text, which invites another try without casting
      // doubt on the old password.
      showToast('error', mayBeSaved ? doubt : undefined);
    },
  };
}
