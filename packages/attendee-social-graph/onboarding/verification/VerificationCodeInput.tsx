/*
 * Draws the code field and ties it to the surrounding form by its name, so it has to be rendered
 * inside a FormProvider. A broken rule marks the control invalid, and the message component reads
 * the error under the same name.
 */
import { useT } from 'attendee-common';
import { FormControl, Input, InputField } from 'pellucine';
import { useController } from 'react-hook-form';
import { FormControlErrorWithValidation } from '../phoneNumber/form/FormControlErrorWithValidation';

export function VerificationCodeInput({ fieldName }: { fieldName: string }) {
  const t = useT();
  const { field, fieldState } = useController({ name: fieldName, rules: RULES });
  const placeholder = t('Verification code', {
    _comment: 'The placeholder of the verification code input field',
  });

  return (
    <FormControl isInvalid={fieldState.invalid}>
      <Input variant="rounded" size="md" bg="$white">
        <InputField
          testID="verification_code_input"
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          keyboardType="numeric"
          autoComplete="one-time-code"
          value={field.value}
          onChangeText={field.onChange}
        />
      </Input>
      <FormControlErrorWithValidation fieldName={fieldName} />
    </FormControl>
  );
}

/**
 * Equal limits leave exactly 6 characters as the accepted length.
 */
const RULES = {
  required: 'This field is required',
  minLength: { value: 6, message: 'Verification code must be at least 6 digits' },
  maxLength: { value: 6, message: 'Verification code must be no more than 6 digits' },
  // The numeric keyboard does not stop pasted letters. This runs after the length rules, so
  // "12345a" gets here but "1234a" does not.
  validate: (code: string) => /^\d+$/.test(code) || 'Verification code may only include digits',
};
