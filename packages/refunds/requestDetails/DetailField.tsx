import { View } from 'react-native';
import { Text } from '../screenKit/Text';

/** The label hides the children from screen readers, so the text is given as the value. */
export const DetailField = ({ title, text }: { title: string; text: string }) => (
  <View accessible accessibilityRole="text" accessibilityLabel={title} accessibilityValue={{ text }}>
    <Text secondary>{title}</Text>
    <Text>{text}</Text>
  </View>
);
