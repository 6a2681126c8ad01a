import {
  fireAndForget,
  storage,
  useMixedLinkTo,
  useT,
  useUserReturn,
  useWrappingTexts,
} from 'attendee-common';
import { HStack, Icon, icons, Pressable, Text, VStack } from 'pellucine';
import { useEffect } from 'react';
import { useGetUserInterests } from '../../data/interests/useGetUserInterests';
import { ROUTES } from '../../Routes';
import { useReadOnce } from '../menu/useReadOnce';

const KEY = 'profile_has_interests';

/** For a user without interests. While they aren't known it goes by the last time, so that the menu below stays put. */
export function InterestsPrompt() {
  const { data: interests, refetch } = useGetUserInterests();
  const hadNone = useReadOnce(readHadNone, false);

  useEffect(() => {
    if (interests)
      fireAndForget('InterestsPrompt', () => storage.setForUser(KEY, String(interests.length > 0)));
  }, [interests]);

  useUserReturn(() => {
    // Maybe from the onboarding, where they have chosen some.
    if (interests?.length === 0) refetch();
  });

  return (interests ? interests.length === 0 : hadNone) ? <InterestsCTA /> : null;
}

const readHadNone = async () => (await storage.get(KEY)) === 'false';

function InterestsCTA() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  return (
    <HStack
      space="md"
      alignItems="center"
      flexWrap="wrap"
      mx="$4"
      my="$2"
      p="$4"
      borderRadius="$xl"
      bg="$blue600"
    >
      <Icon as={icons.Heart} color="$white" fill="white" />
      {/* At large type the link moves below, so that the texts keep room for whole words. */}
      <VStack style={useWrappingTexts(110)}>
        <Text bold color="$white">
          {t('Tell us what you love')}
        </Text>
        <Text size="sm" color="$white">
          {t('Get event recommendations based on your interests')}
        </Text>
      </VStack>
      <Pressable
        accessibilityRole="button"
        ml="auto"
        hitSlop={12}
        onPress={() => linkTo(`/${ROUTES.interests}`)}
      >
        <Text size="sm" underline color="$white">
          {t('Add interests')}
        </Text>
      </Pressable>
    </HStack>
  );
}
