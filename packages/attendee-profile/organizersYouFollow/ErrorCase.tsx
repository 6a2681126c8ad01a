/*
 * Shows a fixed apology, placed 40% down its container, with no retry button and no state of its
 * own.
 */
import { useT } from 'attendee-common';
import { Heading, Text, VStack } from 'pellucine';

export function ErrorCase() {
  const t = useT();
  return (
    <VStack position="absolute" top="40%" w="$full" px="$4" space="sm" alignItems="center">
      <Heading textAlign="center">{t('Something went wrong')}</Heading>
      <Text textAlign="center">{t('Please try again later')}</Text>
    </VStack>
  );
}
