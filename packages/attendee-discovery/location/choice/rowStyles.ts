/*
 * Holds the styles that the place lists' rows, headers and current-location controls share, so
 * that they line up and react alike.
 */
import { color, font } from 'attendee-common';
import { type PressableStateCallbackType, StyleSheet } from 'react-native';

export const rowStyles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 6 },
  pressed: { opacity: 0.6 },
  text: { flex: 1, fontFamily: font.family.regular, fontSize: 15, color: color.text.corefgBase },
  bold: { fontFamily: font.family.bold },
  header: {
    marginTop: 16,
    marginBottom: 4,
    fontFamily: font.family.bold,
    fontSize: 18,
    color: color.text.corefgBase,
  },
});

/**
 * Meant for a Pressable's style, which calls it again when the press state changes. The false
 * entry of an unpressed row is ignored by React Native.
 */
export const pressableRow = ({ pressed }: PressableStateCallbackType) => [
  rowStyles.row,
  pressed && rowStyles.pressed,
];
