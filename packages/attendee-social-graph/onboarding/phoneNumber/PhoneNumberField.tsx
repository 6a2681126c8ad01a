/*
 * Draws the phone number input with a flag button for the country, and keeps two versions of the
 * number in step: the displayed text in local state, and the parsed value in the form. Typing and
 * a change of country both go through readTypedNumber, which yields the two together. Validation
 * and submit see only the parsed value.
 */
import { useT } from 'attendee-common';
import type { CountryCode } from 'libphonenumber-js/max';
import { Button, ButtonText, FormControl, Input, InputField } from 'pellucine';
import { type RefObject, useEffect, useEffectEvent, useState } from 'react';
import { useController } from 'react-hook-form';
import type { TextInputInstance } from 'react-native';
import { getFlagEmoji } from './countries/getFlagEmoji';
import { FormControlErrorWithValidation } from './form/FormControlErrorWithValidation';
import { isPossibleNumber, readTypedNumber } from './typedPhoneNumber';

interface Props {
  fieldName: string;
  /**
   * Owned by the parent, which uses it to give the focus back after a country is picked.
   */
  phoneNumberInputRef: RefObject<TextInputInstance | null>;
  defaultCountryCode: CountryCode;
  setCountryCodeSelectorOpen: (isOpen: boolean) => void;
}

/** Shows the number as it is written in its country; the form gets it in E.164 form. */
export function PhoneNumberField({
  fieldName,
  phoneNumberInputRef,
  defaultCountryCode,
  setCountryCodeSelectorOpen,
}: Props) {
  const t = useT();
  const { field, fieldState } = useController({ name: fieldName, rules: RULES });
  const [text, setText] = useState('');
  const placeholder = t('Phone number', { _comment: 'The placeholder of the phone number field' });

  // Deleting the last character of "(415)" gives "(415", a beginning of the shown text, so it is
  // kept as typed; other input is replaced by its formatted version. The form gets the parsed
  // value in both cases: for the US, "4155550199" arrives there as "+14155550199".
  function changeText(typed: string) {
    const { formatted, value } = readTypedNumber(typed, defaultCountryCode);
    // Formatting would put back the bracket that the user has just deleted.
    setText(text.startsWith(typed) ? typed : formatted);
    field.onChange(value);
  }

  // An effect event sees the latest text, so the effect can depend on the country alone and
  // doesn't run for each typed letter. With an empty field it stops early, so mounting doesn't
  // write to the form. "7400123456", typed under the US, becomes "+447400123456" once the United
  // Kingdom is picked.
  const readAgainIn = useEffectEvent((country: CountryCode) => {
    if (!text) return;
    const { formatted, value } = readTypedNumber(text, country);
    setText(formatted);
    field.onChange(value);
  });
  useEffect(() => readAgainIn(defaultCountryCode), [defaultCountryCode]);

  function openCountries() {
    phoneNumberInputRef.current?.focus();
    setCountryCodeSelectorOpen(true);
  }

  return (
    <FormControl isInvalid={fieldState.invalid}>
      <Input variant="outline" size="xl" bg="$white" alignItems="center">
        <Button
          testID="country_picker_button"
          variant="link"
          w="15%"
          h="$full"
          px="$0"
          py="$0"
          accessibilityHint={t('Choose a country', {
            _comment: 'For accessibility purposes: what the flag beside the phone number does',
          })}
          onPress={openCountries}
        >
          <ButtonText size="xl" maxFontSizeMultiplier={1.3}>
            {getFlagEmoji(defaultCountryCode)}
          </ButtonText>
        </Button>
        <InputField
          ref={phoneNumberInputRef}
          testID="phone_number_input"
          accessibilityLabel={placeholder}
          placeholder={placeholder}
          keyboardType="phone-pad"
          autoComplete="tel"
          fontFamily="$regular"
          pl={0}
          value={text}
          onChangeText={changeText}
        />
      </Input>
      <FormControlErrorWithValidation fieldName={fieldName} />
    </FormControl>
  );
}

/**
 * An empty value fails `required` first, so an untouched field gets that message and not the one
 * about a valid number.
 */
const RULES = {
  required: 'This field is required',
  // The value already carries its calling code, so no country is needed here. For the US, "415555"
  // is too short and "41555501990" is one digit too long.
  validate: (value: string) => isPossibleNumber(value) || 'Please add a valid phone number',
};
