/*
 * Shows a failure with a button to try again, which calls onTryAgain without handing it the press
 * event.
 */
import { useT } from 'attendee-common';
import { Button, ButtonText, Text, VStack } from 'pellucine';

export function CollectionEventsErrorState({ onTryAgain }: { onTryAgain: () => void }) {
  const t = useT();
  return (
    <VStack alignItems="center" gap="$4" py="$8">
      <Text textAlign="center">{t('Something went wrong')}</Text>
      <Button onPress={() => onTryAgain()}>
        <ButtonText>{t('Try Again')}</ButtonText>
      </Button>
    </VStack>
  );
}
