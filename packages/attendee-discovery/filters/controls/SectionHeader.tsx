/*
 * Renders the title line that the checkbox, radio and toggle sections start with. The title has
 * the header role, so screen reader users can jump between sections. The link exists only while
 * `onReset` is given, so the caller decides when there is something to reset.
 */
import { color, font, useT } from 'attendee-common';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { MIN_TOUCH_SIZE } from './MIN_TOUCH_SIZE';

interface Props {
  title: string;
  titleTestID?: string;
  /** Shows a "Reset" link. */
  onReset?: () => void;
}

export function SectionHeader({ title, titleTestID, onReset }: Props) {
  const t = useT();
  // One string serves as both the visible text and the accessibility label, which keeps the two
  // equal in each language.
  const reset = t('Reset', { _context: 'Reset checkbox selection' });
  return (
    <View style={styles.row}>
      <Text accessibilityRole="header" testID={titleTestID} style={styles.title}>
        {title}
      </Text>
      {onReset && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={reset}
          onPress={onReset}
          style={styles.link}
        >
          <Text testID="reset-button" style={styles.linkText}>
            {reset}
          </Text>
        </Pressable>
      )}
    </View>
  );
}

/**
 * The title's `flex: 1` pushes the link to the right edge. The link's text is aligned to the end,
 * so it touches that edge even where the touch area is wider than the word.
 */
const styles = StyleSheet.create({
  // As high as the link, so that the rows below stay in place when it appears.
  row: { minHeight: MIN_TOUCH_SIZE, flexDirection: 'row', alignItems: 'center' },
  title: {
    flex: 1,
    fontFamily: font.family.bold,
    fontSize: 21,
    lineHeight: 26,
    color: color.text.corefgBase,
  },
  link: {
    minWidth: MIN_TOUCH_SIZE,
    minHeight: MIN_TOUCH_SIZE,
    alignItems: 'flex-end',
    justifyContent: 'center',
  },
  linkText: {
    fontFamily: font.family.bold,
    fontSize: 15,
    textDecorationLine: 'underline',
    color: color.text.corefgBase,
  },
});
