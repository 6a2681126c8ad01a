import { useT } from 'attendee-common';
import { Heading, Image, Text, VStack } from 'pellucine';
import { emptyCrowdPicture } from '../../friends/images/pictures';
import { StepFooter } from '../stack/StepFooter';
import { FinishOnboardingButton } from './FinishOnboardingButton';
import { InviteButton } from './InviteButton';

export function EmptyOnboardingSuggestions() {
  const t = useT();
  return (
    <>
      <VStack flex={1} space="lg" p="$4">
        <Heading testID="empty-onboarding-suggestions-title" size="2xl">
          {t('You got here first.')}
        </Heading>
        <Text testID="empty-onboarding-suggestions-body">
          {t('Planning is more fun with friends. Want to add yours?')}
        </Text>
        <Image
          testID="empty-onboarding-suggestions-image"
          source={emptyCrowdPicture}
          alt={t('Decorative image')}
          resizeMode="contain"
          flex={1}
          w="$full"
        />
      </VStack>
      <StepFooter>
        <InviteButton buttonText={t('Add your crew')} />
        <FinishOnboardingButton />
      </StepFooter>
    </>
  );
}
