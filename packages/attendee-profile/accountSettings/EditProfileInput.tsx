import { useT } from 'attendee-common';
import { FormControl, FormControlError, FormControlErrorIcon, FormControlErrorText, icons } from 'pellucine';
import { useController } from 'react-hook-form';
import { BasicInput } from './BasicInput';

interface Props {
  fieldName: string;
  label: string;
  placeholder: string;
  onBlur: () => void;
}

/** A required field of the form around it. */
export function EditProfileInput({ fieldName, label, placeholder, onBlur }: Props) {
  const t = useT();
  const {
    field: { value, onChange },
    fieldState,
  } = useController({ name: fieldName, rules: { required: t('This field is required') } });

  return (
    <FormControl isInvalid={fieldState.invalid}>
      <BasicInput
        type="text"
        label={label}
        placeholder={placeholder}
        value={value}
        onChangeText={onChange}
        onBlur={onBlur}
      />
      <FormControlError>
        <FormControlErrorIcon as={icons.AlertCircleIcon} />
        <FormControlErrorText>{fieldState.error?.message}</FormControlErrorText>
      </FormControlError>
    </FormControl>
  );
}
