import { Button, ButtonText, Text, VStack } from 'pellucine';
import { useT } from '../../translations/useT';
import { useFailureAnnouncement, useFailureTitle } from './useFailureTitle';

/** Takes the place of a list, or of a part of the screen, that failed to load. */
export function LoadFailure({ onRetry, py = '$8' }: { onRetry: () => void; py?: '$0' | '$8' }) {
  const t = useT();
  const title = useFailureTitle();
  useFailureAnnouncement(title);
  return (
    <VStack alignItems="center" gap="$4" px="$4" py={py}>
      <Text accessibilityLiveRegion="polite" size="lg" fontFamily="$medium" textAlign="center">
        {title}
      </Text>
      <Button onPress={() => onRetry()}>
        <ButtonText>{t('Try Again')}</ButtonText>
      </Button>
    </VStack>
  );
}
