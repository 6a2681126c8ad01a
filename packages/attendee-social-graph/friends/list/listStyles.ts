/*
 * Sets the list's alerts in by 16 at the sides and top.
 */
import { StyleSheet } from 'react-native';

export const listStyles = StyleSheet.create({
  alert: { marginHorizontal: 16, marginTop: 16 },
});
