/*
 * Renders a step's title with an optional smaller text below it. The ref points to the stack
 * around both, not to the title.
 */
import { PageTitle } from 'attendee-common';
import { Text, VStack } from 'pellucine';
import type { Ref } from 'react';
import type { ViewInstance } from 'react-native';

interface DescriptionProps {
  title: string;
  description?: string;
  ref?: Ref<ViewInstance>;
}

/** What a step asks. */
export function Description({ title, description, ref }: DescriptionProps) {
  return (
    <VStack ref={ref} space="sm">
      <PageTitle>{title}</PageTitle>
      {description && <Text size="md">{description}</Text>}
    </VStack>
  );
}
