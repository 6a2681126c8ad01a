/*
 * Shows a centred failure message and a button that hands the retry to the caller; the alert role
 * lets screen readers announce the text.
 */
import { useT } from 'attendee-common';
import { Button, ButtonText, Text, VStack } from 'pellucine';

export function SuggestionsError({ onRetry }: { onRetry: () => void }) {
  const t = useT();
  return (
    <VStack space="md" p="$4" alignItems="center">
      <Text accessibilityRole="alert" textAlign="center">
        {t("We couldn't load your suggestions.")}
      </Text>
      <Button variant="outline" px="$6" onPress={() => onRetry()}>
        <ButtonText>{t('Try again')}</ButtonText>
      </Button>
    </VStack>
  );
}
