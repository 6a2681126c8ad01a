/*
 * Wraps the plain text field in a form control that can be marked as invalid and has an error text
 * for a missing value.
 */
import { useT } from 'attendee-common';
import { FormControl, FormControlError, FormControlErrorIcon, FormControlErrorText, icons } from 'pellucine';
import { BasicInput } from './BasicInput';

interface Props {
  label: string;
  placeholder: string;
  value: string;
  /**
   * Decided by the caller; an empty `value` alone marks nothing here.
   */
  isMissing: boolean;
  onChangeText: (text: string) => void;
  onBlur: () => void;
}

/** A required field. */
export function EditProfileInput({ isMissing, ...input }: Props) {
  const t = useT();
  return (
    <FormControl isInvalid={isMissing}>
      <BasicInput type="text" {...input} />
      <FormControlError>
        <FormControlErrorIcon as={icons.AlertCircleIcon} />
        <FormControlErrorText>{t('This field is required')}</FormControlErrorText>
      </FormControlError>
    </FormControl>
  );
}
