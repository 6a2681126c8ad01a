/*
 * Lays out the text fields in their sizes, variants and states, then with a label in the outline
 * and inside a whole form control. The specimens come from mapping over lists of prop values, so a
 * new size or state is one more entry in a list. The fields hold their own text: they get at most
 * a default value, and nothing here listens to what is typed.
 */
import {
  FormControl,
  FormControlError,
  FormControlErrorIcon,
  FormControlErrorText,
  FormControlHelper,
  FormControlHelperText,
  FormControlLabel,
  FormControlLabelText,
  Input,
  InputField,
  InputIcon,
  InputSlot,
  icons,
  LabeledInput,
} from 'pellucine';
import { Specimen, Specimens } from './Specimens';

/**
 * A state is an object of props that is spread into the input, and its keys double as the
 * specimen's name: { isInvalid: true } gives "isInvalid", while {} has no keys and falls back to
 * "at rest". Three variants with three states make nine specimens. The form control gets its
 * helper and its error text in both cases, so what differs between the two comes from isInvalid
 * alone. That boolean is turned into a string because React's key type takes no booleans.
 */
export function FieldsSection() {
  return (
    <>
      <Specimens title="Input">
        {(['sm', 'md', 'lg', 'xl'] as const).map(size => (
          <Specimen key={size} name={size} wide>
            <Input size={size}>
              <InputSlot pl="$3">
                <InputIcon as={icons.Search} />
              </InputSlot>
              <InputField placeholder="City or venue" accessibilityLabel="City or venue" />
            </Input>
          </Specimen>
        ))}
      </Specimens>
      {(['outline', 'underlined', 'rounded'] as const).map(variant => (
        <Specimens key={variant} title={variant}>
          {[{}, { isInvalid: true }, { isDisabled: true }].map(state => (
            <Specimen key={Object.keys(state).join()} name={Object.keys(state).join() || 'at rest'} wide>
              <Input variant={variant} {...state}>
                <InputField defaultValue="Berlin" accessibilityLabel="City" />
              </Input>
            </Specimen>
          ))}
        </Specimens>
      ))}
      <Specimens title="With the label in the outline">
        <Specimen name="empty" wide>
          <LabeledInput label="City" placeholder="Berlin" />
        </Specimen>
        <Specimen name="filled" wide>
          <LabeledInput label="City" defaultValue="Berlin" />
        </Specimen>
      </Specimens>
      <Specimens title="Form control">
        {[false, true].map(isInvalid => (
          <Specimen key={String(isInvalid)} name={isInvalid ? 'isInvalid' : 'valid'} wide>
            <FormControl isInvalid={isInvalid} isRequired>
              <FormControlLabel>
                <FormControlLabelText>Email</FormControlLabelText>
              </FormControlLabel>
              <Input>
                <InputField defaultValue="ada@example" />
              </Input>
              <FormControlHelper>
                <FormControlHelperText>Your tickets go to this address.</FormControlHelperText>
              </FormControlHelper>
              <FormControlError>
                <FormControlErrorIcon as={icons.AlertCircleIcon} />
                <FormControlErrorText>This address is not complete.</FormControlErrorText>
              </FormControlError>
            </FormControl>
          </Specimen>
        ))}
      </Specimens>
    </>
  );
}
