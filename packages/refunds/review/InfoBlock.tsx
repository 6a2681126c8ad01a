/*
 * Sets a text beneath its section heading, with a small gap, as one block.
 */
import { View } from 'react-native';
import { SectionHeading } from '../screenKit/SectionHeading';
import { Text } from '../screenKit/Text';

export const InfoBlock = ({ title, subtitle }: { title: string; subtitle: string }) => (
  <View style={{ gap: 4 }}>
    <SectionHeading title={title} />
    <Text>{subtitle}</Text>
  </View>
);
