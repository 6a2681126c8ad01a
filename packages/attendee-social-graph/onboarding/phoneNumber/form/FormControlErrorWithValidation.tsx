/*
 * Shows the validation message of one form field, and reports an analytics event when a submit
 * fails on it. The form comes from the context, so the component works only inside a FormProvider.
 */
import { FormControlError, FormControlErrorIcon, FormControlErrorText, icons } from 'pellucine';
import { useEffect } from 'react';
import { useFormContext, useFormState } from 'react-hook-form';
import { trackEvent } from '../../../telemetry/telemetry';
import { VIEWS } from '../../../telemetry/views';

export function FormControlErrorWithValidation({ fieldName }: { fieldName: string }) {
  const { getFieldState } = useFormContext();
  const formState = useFormState({ name: fieldName });
  // Taking the error from the subscribed `formState` keeps the message current, because a change
  // of that state renders this component again.
  const message = getFieldState(fieldName, formState).error?.message;
  const { submitCount } = formState;

  // Each failed submit counts, also when the message stays the same.
  useEffect(() => {
    // A field without an entry in ERROR_EVENTS shows its message but reports nothing.
    const action = ERROR_EVENTS[fieldName];
    if (action && message && submitCount > 0) trackEvent({ action });
  }, [fieldName, message, submitCount]);

  return (
    <FormControlError>
      <FormControlErrorIcon as={icons.AlertCircleIcon} />
      <FormControlErrorText flexShrink={1}>{message}</FormControlErrorText>
    </FormControlError>
  );
}

const ERROR_EVENTS: Record<string, string> = {
  phoneNumber: VIEWS.ONBOARDING_INVALID_PHONE_NUMBER,
  verificationCode: VIEWS.ONBOARDING_INVALID_VERIFICATION_CODE,
};
