import { Heading, Text, VStack } from 'pellucine';
import type { Ref } from 'react';
import { Platform, type View } from 'react-native';

interface DescriptionProps {
  title: string;
  description?: string;
  ref?: Ref<View>;
}

/** What a step asks. */
export function Description({ title, description, ref }: DescriptionProps) {
  return (
    <VStack ref={ref} space="sm">
      <Heading size="2xl" fontFamily={Platform.OS === 'android' ? '$bold' : '$medium'}>
        {title}
      </Heading>
      {description && <Text size="md">{description}</Text>}
    </VStack>
  );
}
