import { FormControlError, FormControlErrorIcon, FormControlErrorText, icons } from 'pellucine';

/** Shows while the form control around it is invalid. */
export const FieldError = ({ text }: { text: string }) => (
  <FormControlError>
    <FormControlErrorIcon as={icons.AlertCircleIcon} />
    <FormControlErrorText>{text}</FormControlErrorText>
  </FormControlError>
);
