/*
 * Tells that an organizer has no upcoming events and invites the user to follow, with the
 * organizer's name in the sentence if there is one.
 */
import { Spacer, useLineLimit, useT } from 'attendee-common';
import { Icon, icons, Text, VStack } from 'pellucine';

/**
 * A null, missing or empty name picks the general sentence, so the text never has a gap where the
 * name belongs.
 */
export function UpcomingEventsEmptyState({ organizerName }: { organizerName?: string | null }) {
  const t = useT();
  const titleLines = useLineLimit(1);
  const messageLines = useLineLimit(3);
  return (
    <VStack alignItems="center" py="$6">
      <Icon as={icons.custom.Calendar} width={32} height={32} />
      <Spacer />
      <Text size="lg" fontFamily="$medium" textAlign="center" numberOfLines={titleLines}>
        {t('No upcoming events')}
      </Text>
      <Spacer height={8} />
      <Text textAlign="center" opacity={0.7} numberOfLines={messageLines}>
        {organizerName
          ? t('Follow {organizerName} to get notified when they have upcoming events', { organizerName })
          : t('Follow this organizer to get notified when they have upcoming events')}
      </Text>
    </VStack>
  );
}
