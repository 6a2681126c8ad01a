/*
 * Says that a collection has no events, with its name put into the translated sentence, or an
 * empty string without one.
 */
import { useT } from 'attendee-common';
import { Text, VStack } from 'pellucine';

export function CollectionEventsEmptyState({ collectionName = '' }: { collectionName?: string }) {
  const t = useT();
  return (
    <VStack alignItems="center" py="$6">
      <Text bold>{t('No events')}</Text>
      <Text textAlign="center" opacity={0.7}>
        {t('There are no events in {name} yet', { name: collectionName })}
      </Text>
    </VStack>
  );
}
