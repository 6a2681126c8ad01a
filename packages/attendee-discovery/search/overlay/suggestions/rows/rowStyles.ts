/*
 * Holds the measurements and text styles that the suggestion rows share, so that pictures, icons
 * and texts line up from one kind of row to the next. `pressableRow` adds the dimming while a
 * finger is down.
 */
import { color, font } from 'attendee-common';
import { StyleSheet } from 'react-native';

/**
 * Also the size of event pictures and the basis of the round boxes' radius. Rows use it as a
 * minimum height, so they can grow with wrapped text.
 */
export const BOX_SIZE = 48;

export const rowStyles = StyleSheet.create({
  row: { minHeight: BOX_SIZE, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: 0.5 },
  box: { width: BOX_SIZE, height: BOX_SIZE, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1 },
  title: { fontFamily: font.family.bold, fontSize: 15, lineHeight: 20, color: color.text.corefgBase },
  subtitle: {
    fontFamily: font.family.regular,
    fontSize: 13.5,
    lineHeight: 18,
    color: color.text.corefgTertiary,
  },
});

/** A `Pressable`'s `style`. */
export const pressableRow = ({ pressed }: { pressed: boolean }) => [
  rowStyles.row,
  pressed && rowStyles.pressed,
];
