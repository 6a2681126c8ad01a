/*
 * Draws a search field whose text belongs to the parent: typing and clearing both report through
 * onInputChange, and the parent passes the new text back as `input`. The slot before the text is a
 * button only while there is something to clear; with an empty text it holds a plain search icon
 * that can't be pressed.
 */
import { useT } from 'attendee-common';
import { Input, InputField, InputIcon, InputSlot, icons } from 'pellucine';

interface Props {
  input: string;
  onInputChange: (text: string) => void;
}

export function SearchInputField({ input, onInputChange }: Props) {
  const t = useT();
  return (
    <Input variant="outline" size="lg" w="$full" my="$3">
      {input ? (
        <InputSlot
          pl="$3"
          hitSlop={12}
          accessibilityLabel={t('Clear search', { _comment: 'For accessibility purposes: empties a field' })}
          onPress={() => onInputChange('')}
        >
          <InputIcon testID="input_field_x_icon" as={icons.X} />
        </InputSlot>
      ) : (
        <InputSlot pl="$3">
          <InputIcon testID="input_field_search_icon" as={icons.Search} />
        </InputSlot>
      )}
      <InputField
        testID="search_input_field"
        placeholder={t('Search...')}
        autoCorrect={false}
        value={input}
        onChangeText={onInputChange}
      />
    </Input>
  );
}
