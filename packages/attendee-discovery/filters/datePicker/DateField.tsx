/*
 * Renders a label with a bordered box for a date. The box is a plain view without a press handler.
 * `accessible` makes it a single element for screen readers, with the label as its name and the
 * date as its value.
 */
import { color } from 'attendee-common';
import { Text } from 'pellucine';
import { StyleSheet, View } from 'react-native';

interface Props {
  label: string;
  /**
   * Undefined is shown as an empty box, and read as an empty value.
   */
  text: string | undefined;
  /**
   * Changes the border colour only. The panel sets it on exactly one of its two fields.
   */
  isActive: boolean;
  testID: string;
}

/** Shows one end of the range. Only the calendar changes it. */
export function DateField({ label, text = '', isActive, testID }: Props) {
  return (
    <View style={styles.row}>
      <Text testID={testID}>{label}</Text>
      <View
        accessible
        accessibilityLabel={label}
        accessibilityValue={{ text }}
        testID={`${testID}-button`}
        style={[styles.field, isActive && styles.active]}
      >
        <Text testID={`${testID}-text`}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * The minimum width keeps an empty box as wide as one with a short date. `active` has to follow
 * `field` in the style array for its border colour to win.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    paddingVertical: 12,
  },
  field: {
    minWidth: 136,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: color.border.coreBorderStrong,
  },
  active: { borderColor: color.border.selected },
});
