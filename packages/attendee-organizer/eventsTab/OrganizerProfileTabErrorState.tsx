/*
 * Shows a picture, a failure title and a button that hands the retry to the caller, since it loads
 * nothing itself.
 */
import { SomethingWentWrong, useFailureTitle, useT } from 'attendee-common';
import { Button, ButtonText, Text, VStack } from 'pellucine';
import { useWindowDimensions, View } from 'react-native';

/** Takes the place of a tab's content that could not be loaded. */
export function OrganizerProfileTabErrorState({ onTryAgainPress }: { onTryAgainPress: () => void }) {
  const t = useT();
  const title = useFailureTitle();
  const { width } = useWindowDimensions();
  // The picture takes 65% of the window's width, kept between 150 and 250: a width of 200 gives
  // 130 and so 150, 375 gives 243.75, and 400 gives 260 and so 250.
  const side = Math.min(Math.max(0.65 * width, 150), 250);
  return (
    <VStack alignItems="center" p="$4" gap="$4">
      <View accessible accessibilityRole="image" accessibilityLabel={t('Something went wrong')}>
        <SomethingWentWrong width={side} height={side} />
      </View>
      <Text size="lg" fontFamily="$medium" textAlign="center" numberOfLines={2}>
        {title}
      </Text>
      <Button accessibilityLabel={t('Try Again')} onPress={onTryAgainPress}>
        <ButtonText numberOfLines={1}>{t('Try Again')}</ButtonText>
      </Button>
    </VStack>
  );
}
