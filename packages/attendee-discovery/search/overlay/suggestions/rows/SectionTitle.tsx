/*
 * Draws the heading above a group of rows, which sits at the bottom of its space, close to the
 * rows it introduces, and is exposed to screen readers as a header.
 */
import { StyleSheet, Text, View } from 'react-native';
import { rowStyles } from './rowStyles';

export function SectionTitle({ title }: { title: string }) {
  return (
    <View style={styles.header}>
      <Text accessibilityRole="header" style={rowStyles.subtitle}>
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { minHeight: 42, justifyContent: 'flex-end' },
});
