/*
 * Shows one reason as a radio row that opens a text field beneath it while it is checked. The row
 * holds neither the choice nor the text: both come in as props, and presses and edits go out
 * through callbacks. useFieldAnimation turns `checked` into a height and an opacity, and the radio
 * button shares that opacity with the field. useFieldHeight gives the open height both to the
 * animation and to the screen that scrolls the row into sight.
 */
import { useT } from 'attendee-common';
import { config } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import { useEffect, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  Pressable,
  StyleSheet,
  TextInput,
  useWindowDimensions,
  View,
} from 'react-native';
import { RadioButton } from '../screenKit/flowKit';
import { Text } from '../screenKit/Text';

interface Props {
  name: string;
  checked: boolean;
  check: () => void;
  text: string;
  onTextUpdated: (text: string) => void;
  /**
   * Called again while the field grows or shrinks, as each step of the animation changes the
   * height of the row.
   */
  onLayout: (event: LayoutChangeEvent) => void;
}

export function RefundReason({ name, checked, check, text, onTextUpdated, onLayout }: Props) {
  const t = useT();
  const { core } = useSemanticColors();
  const { hasField, height, opacity } = useFieldAnimation(checked);
  const placeholder = t('Additional details (optional)');
  return (
    <View onLayout={onLayout}>
      <Pressable
        accessibilityRole="radio"
        aria-checked={checked}
        hitSlop={8}
        onPress={check}
        style={styles.row}
      >
        <Text size={16} style={styles.name}>
          {name}
        </Text>
        <RadioButton opacity={opacity} />
      </Pressable>
      {hasField && (
        <Animated.View style={[styles.fieldFrame, { height, opacity }]}>
          <TextInput
            multiline
            accessibilityLabel={placeholder}
            placeholder={placeholder}
            placeholderTextColor={core.foreground.tertiary}
            value={text}
            onChangeText={onTextUpdated}
            style={[
              styles.field,
              {
                color: core.foreground.base,
                backgroundColor: core.background.raised,
                borderColor: core.border.strong,
              },
            ]}
          />
        </Animated.View>
      )}
    </View>
  );
}

/** With the space above it. */
export const useFieldHeight = () => 100 * useWindowDimensions().fontScale;

/** The field is added before it grows, and removed only after it has shrunk and faded. */
function useFieldAnimation(isOpen: boolean) {
  // The initializer runs once, so the same animated value serves every render. It starts at 0, so
  // a row that is checked from the start also grows open.
  const [height] = useState(() => new Animated.Value(0));
  const [opacity] = useState(() => new Animated.Value(0));
  const [hasField, setHasField] = useState(isOpen);
  const openHeight = useFieldHeight();
  // Setting state while rendering makes React render again before it shows anything, so the field
  // is mounted together with the check. Without the `!hasField` condition this would loop.
  if (isOpen && !hasField) setHasField(true);

  useEffect(() => {
    // A row that is closed and has no field has nothing to animate.
    if (!hasField) return undefined;
    // The native driver can't animate a height, and the opacity sits on the same view, so both run
    // in JavaScript. The open height follows the font scale: at a scale of 1.5 it is 150, and a
    // change of scale while the row is open animates to the new height.
    const animation = Animated.parallel([
      Animated.timing(height, { toValue: isOpen ? openHeight : 0, duration: 200, useNativeDriver: false }),
      Animated.timing(opacity, {
        toValue: isOpen ? 1 : 0,
        duration: isOpen ? 200 : 150,
        useNativeDriver: false,
      }),
    ]);
    // When closing, the opacity takes 150 ms and the height 200 ms, so the field goes after 200
    // ms. If the row is checked again before that, the cleanup stops the animation, `finished` is
    // false and the field stays with its current height.
    animation.start(({ finished }) => {
      if (finished && !isOpen) setHasField(false);
    });
    return () => animation.stop();
  }, [isOpen, hasField, openHeight, height, opacity]);

  return { hasField, height, opacity };
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  name: { flex: 1 },
  fieldFrame: { overflow: 'hidden' },
  field: {
    flex: 1,
    marginTop: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    fontFamily: config.tokens.fonts.regular,
    fontSize: 15,
    textAlignVertical: 'top',
  },
});
