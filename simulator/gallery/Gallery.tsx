import { ScrollView, Text } from 'react-native';

/** Everything the app draws with, on one page. */
export function Gallery() {
  return (
    <ScrollView>
      <Text accessibilityRole="header">Gallery</Text>
    </ScrollView>
  );
}
