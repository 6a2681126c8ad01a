import { Spacer, useT } from 'attendee-common';
import { Icon, icons, Text, VStack } from 'pellucine';

export function UpcomingEventsEmptyState({ organizerName }: { organizerName?: string | null }) {
  const t = useT();
  return (
    <VStack alignItems="center" py="$6">
      <Icon as={icons.custom.Calendar} width={32} height={32} />
      <Spacer />
      <Text size="lg" fontFamily="$medium" numberOfLines={1}>
        {t('No upcoming events')}
      </Text>
      <Spacer height={8} />
      <Text textAlign="center" opacity={0.7} numberOfLines={3}>
        {organizerName
          ? t('Follow {organizerName} to get notified when they have upcoming events', { organizerName })
          : t('Follow this organizer to get notified when they have upcoming events')}
      </Text>
    </VStack>
  );
}
