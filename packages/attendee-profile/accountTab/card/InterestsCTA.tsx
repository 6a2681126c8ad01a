/*
 * A blue banner that invites the user to add interests and links to the interests route. It holds
 * no condition of its own: whoever renders it decides whether the user should see it.
 */
import { useMixedLinkTo, useT } from 'attendee-common';
import { HStack, Icon, icons, Pressable, Text, VStack } from 'pellucine';
import { ROUTES } from '../../Routes';

/**
 * The texts start from a basis of 120 and grow into what is left of the row. Once icon, texts and
 * link no longer fit side by side, the row wraps, and the automatic left margin keeps the link at
 * the right edge.
 */
export function InterestsCTA() {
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
      <VStack flexGrow={1} flexShrink={1} flexBasis={120}>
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
