import { color, font, onUserLeft, useT } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { useEffect, useRef, useState } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, type TextInputInstance, View } from 'react-native';
import { GrowingField } from './GrowingField';

interface Props {
  /** Receives the text without white space at its ends. */
  onSend(text: string): void;
  autoFocus?: boolean;
  disabled?: boolean;
}

const FOCUS_DELAY_MS = 200;
/** Leaves the room above the keyboard to the typed text. */
const MAX_NOTE_SCALE = 1.3;

export function ChatInputBar({ onSend, autoFocus = false, disabled = false }: Props) {
  const t = useT();
  const [text, setText] = useState('');
  const [sentCount, setSentCount] = useState(0);
  const field = useRef<TextInputInstance>(null);
  useEffect(() => onUserLeft(() => setText('')), []);

  useEffect(() => {
    if (!autoFocus) return undefined;
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [autoFocus]);

  function send(question: string) {
    const message = question.trim();
    if (disabled || !message) return;
    onSend(message);
    setText('');
    setSentCount(sentCount + 1);
    Keyboard.dismiss();
  }

  function openKeyboard() {
    // Android's back button closes the keyboard but leaves the focus, and focusing a focused field does nothing.
    if (!Keyboard.isVisible()) field.current?.blur();
    field.current?.focus();
  }

  return (
    <View style={styles.bar}>
      <View style={[styles.frame, disabled && styles.disabledFrame]}>
        {/* The field itself is one line high, and a finger needs 44 points. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          disabled={disabled}
          onPress={openKeyboard}
          style={styles.texts}
        >
          {!disabled && (
            <Text accessibilityRole="text" maxFontSizeMultiplier={MAX_NOTE_SCALE} style={styles.caption}>
              {t('Find things to do')}
            </Text>
          )}
          <GrowingField
            // As the keyboard closes, iOS corrects the last word and would put the sent question back.
            key={sentCount}
            ref={field}
            value={text}
            onChangeText={setText}
            editable={!disabled}
            placeholder={t('Find things to do')}
            // The caption takes the placeholder's place. White on white, it still names the field to screen readers.
            placeholderTextColor={disabled ? color.text.corefgTertiary : color.text.fgInverse}
            accessibilityHint={
              disabled ? t("Just a moment, we're pulling up events for you…") : t('Search input field')
            }
            returnKeyType="send"
            submitBehavior="submit"
            // The last change may have come in the same task, before React renders.
            onSubmitEditing={({ nativeEvent }) => send(nativeEvent.text)}
            selectionColor={color.text.fgSecondary}
            cursorColor={color.text.fgSecondary}
            style={styles.field}
          />
        </Pressable>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Send')}
          disabled={disabled}
          onPress={() => send(text)}
          style={({ pressed }) => [
            styles.send,
            disabled && styles.disabledSend,
            pressed && !disabled && styles.pressedSend,
          ]}
        >
          <PellucineIcon as={icons.custom.ActionSend} size="md" color={color.text.white} aria-hidden />
        </Pressable>
      </View>
      <Text accessibilityRole="text" maxFontSizeMultiplier={MAX_NOTE_SCALE} style={styles.note}>
        {t('This feature is in BETA.')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8, paddingHorizontal: 16, paddingVertical: 8 },
  frame: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    padding: 8,
    paddingLeft: 20,
    borderWidth: 1,
    borderColor: color.text.corefgBase,
    borderRadius: 33,
    backgroundColor: color.background.surface,
  },
  disabledFrame: { borderColor: color.text.corefgTertiary },
  texts: { flex: 1, justifyContent: 'center', minHeight: 48 },
  caption: {
    fontFamily: font.family.regular,
    fontSize: 12,
    lineHeight: 16,
    color: color.text.corefgTertiary,
  },
  field: { fontFamily: font.family.regular, fontSize: 16, lineHeight: 20, color: color.text.fgSecondary },
  send: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 24,
    backgroundColor: color.background.bgInverse,
  },
  disabledSend: { opacity: 0.4 },
  pressedSend: { opacity: 0.85, transform: [{ scale: 0.96 }] },
  note: {
    textAlign: 'center',
    fontFamily: font.family.regular,
    fontSize: 12,
    lineHeight: 16,
    color: color.text.corefgTertiary,
  },
});
