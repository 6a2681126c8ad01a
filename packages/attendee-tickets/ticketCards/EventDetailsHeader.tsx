import { useLineLimit } from 'attendee-common';
import { HStack, Image, Text, VStack } from 'pellucine';
import { StyleSheet } from 'react-native';

interface Props {
  title: string;
  subtitle?: string;
  imageUri?: string;
}

/** An event's picture beside its title. */
export function EventDetailsHeader({ title, subtitle, imageUri }: Props) {
  return (
    <HStack space="lg" alignItems="center">
      {imageUri && <Image source={{ uri: imageUri }} alt="" style={styles.picture} resizeMode="cover" />}
      <VStack flex={1}>
        <Text fontFamily="$medium" numberOfLines={useLineLimit(2)} ellipsizeMode="tail">
          {title}
        </Text>
        {subtitle && <Text size="sm">{subtitle}</Text>}
      </VStack>
    </HStack>
  );
}

const styles = StyleSheet.create({
  // The colour shows while there is no network for the picture.
  picture: { width: 62, height: 62, borderRadius: 4, backgroundColor: '#eceae3' },
});
