/*
 * A search input that keeps the typed text itself, so that keystrokes show at once, and passes it
 * on after a pause of 300 ms.
 */
import { useT } from 'attendee-common';
import { Icon, Input, InputField, icons } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import { useEffect, useEffectEvent, useState } from 'react';

const DEBOUNCE_MS = 300;

/** Reports its text once the user has stopped typing. */
export function SearchField({ onSearch }: { onSearch: (text: string) => void }) {
  const t = useT();
  const { core } = useSemanticColors();
  const [text, setText] = useState('');

  // Lets the timer call the latest onSearch without making it a dependency. Otherwise a parent
  // that passes a new function on every render would restart the timer each time.
  const search = useEffectEvent(onSearch);
  useEffect(() => {
    // With 100 ms between keys, typing "jazz" gives one report, 300 ms after the last key. The
    // effect also runs on mount, so the empty text is reported once.
    const timer = setTimeout(() => search(text), DEBOUNCE_MS);
    // Cancels the pending report on the next keystroke and on unmount.
    return () => clearTimeout(timer);
  }, [text]);

  const placeholder = t('Search events...');
  return (
    <Input size="lg" borderRadius="$full" bg={core.background.raised} borderColor={core.border.strong}>
      <Icon as={icons.custom.ActionSearch} size="lg" color={core.foreground.base} ml="$4" />
      <InputField
        size="md"
        accessibilityLabel={placeholder}
        placeholder={placeholder}
        placeholderTextColor={core.foreground.tertiary}
        color={core.foreground.base}
        returnKeyType="search"
        autoCorrect={false}
        value={text}
        onChangeText={setText}
      />
    </Input>
  );
}
