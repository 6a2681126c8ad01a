import { useT } from 'attendee-common';
import { Text, VStack } from 'pellucine';
import { FindTicketsButton } from './FindTicketsButton';

/** Helps people whose ticket is not where they expect it. */
export function SomethingMissing() {
  const t = useT();
  return (
    <VStack alignItems="center">
      <Text color="#696C71" textAlign="center">
        {t('Something missing?', { _context: 'Text for something missing message' })}
      </Text>
      <FindTicketsButton />
    </VStack>
  );
}
