/*
 * Connects one password input to the surrounding react-hook-form form and shows its label, error
 * or helper text. The form owns the value and the validation; the field keeps only whether the
 * text is readable. No control is passed in, so it has to be rendered inside a form provider.
 */
import { useT } from 'attendee-common';
import {
  FormControl,
  FormControlError,
  FormControlErrorIcon,
  FormControlErrorText,
  FormControlHelper,
  FormControlHelperText,
  Input,
  InputField,
  InputIcon,
  InputSlot,
  icons,
  Text,
} from 'pellucine';
import { useState } from 'react';
import { useController } from 'react-hook-form';
import { useWindowDimensions } from 'react-native';

interface Props {
  fieldName: string;
  placeholderText: string;
  helperText?: string;
  /**
   * Also marks the field as a new password for autofill; without it the field counts as the
   * current one. The error message is fixed at 8 characters, so that is the value to pass.
   */
  minLength?: number;
  /** Another field of the form that must have the same value. */
  mustMatchField?: string;
}

/** One password of the form around it, with a button that shows it. */
export function PasswordField({ fieldName, placeholderText, helperText, minLength, mustMatchField }: Props) {
  const t = useT();
  // The input grows with the user's text size: 56 high at scale 1, 72 at 1.5, with the text pushed
  // down by 16 or 24 to clear the small label.
  const { fontScale } = useWindowDimensions();
  const [isShown, setIsShown] = useState(false);
  const {
    field: { ref, value, onChange, onBlur },
    fieldState,
  } = useController({
    name: fieldName,
    rules: {
      required: t('This field is required'),
      minLength:
        minLength === undefined ? undefined : { value: minLength, message: t('8 characters minimum') },
      // Returns true to accept or the message to reject. By default the library stops at the first
      // broken rule, so a confirmation that is too short hears about its length before the
      // mismatch.
      validate: (text: string, form: Record<string, string>) =>
        !mustMatchField || text === form[mustMatchField] || t('Passwords must match'),
    },
  });
  // The small label appears once there is text, when the placeholder is gone. The form must start
  // the field at '', since undefined would count as filled.
  const isEmpty = value === '';

  // The error takes the helper text's place, so the two are not shown together. The small label is
  // hidden from screen readers because the input already carries the same words.
  return (
    <FormControl isInvalid={fieldState.invalid}>
      <Input h={24 + 32 * fontScale} bg="$white">
        {!isEmpty && (
          <Text position="absolute" top={4} left={12} size="xs" color="$fgLightMuted" aria-hidden>
            {placeholderText}
          </Text>
        )}
        <InputField
          ref={ref}
          type={isShown ? 'text' : 'password'}
          accessibilityLabel={placeholderText}
          placeholder={placeholderText}
          autoComplete={minLength === undefined ? 'current-password' : 'new-password'}
          // Once it is shown, the keyboard would treat it as a sentence.
          autoCapitalize="none"
          autoCorrect={false}
          pt={isEmpty ? 0 : 16 * fontScale}
          value={value}
          onChangeText={onChange}
          onBlur={onBlur}
        />
        <InputSlot
          pr="$3"
          hitSlop={12}
          accessibilityLabel={isShown ? t('Hide password') : t('Show password')}
          onPress={() => setIsShown(!isShown)}
        >
          <InputIcon as={isShown ? icons.custom.ToggleVisibilityOn : icons.custom.ToggleVisibilityOff} />
        </InputSlot>
      </Input>
      <FormControlError>
        <FormControlErrorIcon as={icons.AlertCircleIcon} />
        <FormControlErrorText>{fieldState.error?.message}</FormControlErrorText>
      </FormControlError>
      {helperText && !fieldState.invalid && (
        <FormControlHelper>
          <FormControlHelperText>{helperText}</FormControlHelperText>
        </FormControlHelper>
      )}
    </FormControl>
  );
}
