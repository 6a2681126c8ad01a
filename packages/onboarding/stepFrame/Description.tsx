import { Heading, Text, VStack } from 'pellucine';
import { Platform } from 'react-native';

interface DescriptionProps {
  title: string;
  description?: string;
}

/** What a step asks. */
export function Description({ title, description }: DescriptionProps) {
  return (
    <VStack space="sm">
      <Heading size="2xl" fontFamily={Platform.OS === 'android' ? '$bold' : '$medium'}>
        {title}
      </Heading>
      {description && <Text size="md">{description}</Text>}
    </VStack>
  );
}
