/*
 * Draws the search field without keeping its text: what is typed goes out through onInputChange
 * and stays visible only if the caller hands it back as input.
 */
import { Input, InputField, InputIcon, InputSlot, icons } from 'pellucine';

interface AutocompleteInputProps {
  input: string;
  onInputChange: (text: string) => void;
  /**
   * Doubles as the accessibility label, as the placeholder itself disappears once there is text.
   */
  placeholder: string;
}

/** The theme gives the border the colours "$lightActionBase" with the focus and "$lightBorderStrong" without. */
export function AutocompleteInput({ input, onInputChange, placeholder }: AutocompleteInputProps) {
  return (
    <Input size="lg" bg="$bgLightRaised">
      <InputSlot pl="$3">
        <InputIcon as={icons.custom.ActionSearch} />
      </InputSlot>
      <InputField
        value={input}
        onChangeText={onInputChange}
        placeholder={placeholder}
        accessibilityLabel={placeholder}
        autoCorrect={false}
        returnKeyType="search"
      />
    </Input>
  );
}
