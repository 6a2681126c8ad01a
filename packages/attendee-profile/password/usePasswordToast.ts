import { AccountChangedError, isOutcomeUnknown, useT } from 'attendee-common';
import { useToastWithIcon } from '../toasts/useToastWithIcon';

export function usePasswordToast() {
  const t = useT();
  const showToast = useToastWithIcon({
    successMessage: t('Password saved'),
    errorMessage: t('Something went wrong - please try again'),
  });

  /** Says nothing to the next user about a former one's request. */
  function reportFailure(error?: unknown, message?: string) {
    if (!(error instanceof AccountChangedError)) showToast('error', message);
  }

  return {
    confirmSaved: (message?: string) => showToast('success', message),
    reportFailure: (error?: unknown) => reportFailure(error),
    reportUnsaved: (error: unknown) =>
      isOutcomeUnknown(error)
        ? reportFailure(error, t('Something went wrong. Your new password may already be saved.'))
        : reportFailure(error),
  };
}
