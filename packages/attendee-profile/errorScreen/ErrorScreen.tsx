/*
 * Shows a picture, a title and a button that runs the caller's retry. The button stays disabled
 * beside a spinner until that retry has settled, whether it succeeded or not.
 */
import { LoadingSpinner, SomethingWentWrong, useFailureTitle, useT } from 'attendee-common';
import { Button, ButtonText, Text, VStack } from 'pellucine';
import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { logAction } from '../telemetry/telemetry';

/** Stands in for content that failed to load. */
export function ErrorScreen({ retry }: { retry: () => unknown }) {
  const t = useT();
  const title = useFailureTitle();
  const { width, fontScale } = useWindowDimensions();
  // Large type shrinks the picture to leave room for the text: at a width of 400 and a font scale
  // of 2 it is 200 wide and 160 high. A scale below 1 doesn't enlarge it.
  const pictureWidth = width / Math.max(1, fontScale);
  const [isRetrying, setIsRetrying] = useState(false);

  async function tryAgain() {
    logAction('error_screen_retry_clicked');
    // Disables the button, so a second press can't start another retry meanwhile.
    setIsRetrying(true);
    // Its caller shows the outcome.
    await Promise.allSettled([retry()]);
    setIsRetrying(false);
  }

  return (
    <VStack alignItems="center" space="lg">
      <View accessible accessibilityRole="image" accessibilityLabel={t('something went wrong')}>
        <SomethingWentWrong
          width={pictureWidth}
          height={pictureWidth * 0.8}
          preserveAspectRatio="xMidYMid slice"
        />
      </View>
      <Text size="lg" fontFamily="$medium" $android-fontFamily="$bold" textAlign="center">
        {title}
      </Text>
      <Button isDisabled={isRetrying} onPress={tryAgain}>
        <ButtonText>{t('Try Again')}</ButtonText>
      </Button>
      {isRetrying && <LoadingSpinner />}
    </VStack>
  );
}
