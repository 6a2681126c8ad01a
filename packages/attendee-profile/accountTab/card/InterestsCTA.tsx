import { useMixedLinkTo, useT } from 'attendee-common';
import { HStack, Icon, icons, Pressable, Text, VStack } from 'pellucine';
import { ROUTES } from '../../Routes';

export function InterestsCTA() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  return (
    <HStack space="md" alignItems="center" mx="$4" my="$2" p="$4" borderRadius="$xl" bg="$blue600">
      <Icon as={icons.Heart} color="$white" fill="white" />
      <VStack flex={1}>
        <Text bold color="$white">
          {t('Tell us what you love')}
        </Text>
        <Text size="sm" color="$white">
          {t('Get event recommendations based on your interests')}
        </Text>
      </VStack>
      <Pressable accessibilityRole="button" hitSlop={12} onPress={() => linkTo(`/${ROUTES.interests}`)}>
        <Text size="sm" underline color="$white">
          {t('Add interests')}
        </Text>
      </Pressable>
    </HStack>
  );
}
