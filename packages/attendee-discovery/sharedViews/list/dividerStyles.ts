/*
 * Centres a divider at 92 percent width with vertical margins.
 */
import { StyleSheet } from 'react-native';

export const dividerStyles = StyleSheet.create({
  default: { alignSelf: 'center', marginVertical: 24, width: '92%' },
});
