/*
 * Shows the page for a user who has neither suggestions nor earlier follows: a title, a text and a
 * picture, with buttons to invite friends or to finish. Unlike the list page, it offers the finish
 * button without any condition.
 */
import { PageTitle, useT } from 'attendee-common';
import { Image, ScrollView, Text } from 'pellucine';
import { emptyCrowdPicture } from '../../friends/images/pictures';
import { StepFooter } from '../stack/StepFooter';
import { FinishOnboardingButton } from './FinishOnboardingButton';
import { InviteButton } from './InviteButton';

export function EmptyOnboardingSuggestions() {
  const t = useT();
  // The content grows to the height of the scroll view, and the image, starting from a height of
  // 160, takes what the title and text leave over.
  return (
    <>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={{ flexGrow: 1, gap: 16, padding: 16 }}>
        <PageTitle testID="empty-onboarding-suggestions-title">{t('You got here first.')}</PageTitle>
        <Text testID="empty-onboarding-suggestions-body">
          {t('Planning is more fun with friends. Want to add yours?')}
        </Text>
        <Image
          testID="empty-onboarding-suggestions-image"
          source={emptyCrowdPicture}
          alt={t('Decorative image')}
          resizeMode="contain"
          flexGrow={1}
          h={160}
          w="$full"
        />
      </ScrollView>
      <StepFooter>
        <InviteButton buttonText={t('Add your crew')} />
        <FinishOnboardingButton />
      </StepFooter>
    </>
  );
}
