/*
 * Invites the user to turn on push notifications while the reminder context says that the question
 * is still undecided. A press on the link reports the click and sets the flag for the provider's
 * sheet; it doesn't ask for the permission itself.
 */
import { useT } from 'attendee-common';
import { Button, ButtonText, HStack, Text, VStack } from 'pellucine';
import { useEffect } from 'react';
import { trackEvent } from '../../telemetry/telemetry';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { useReminders } from './ReminderProvider';

export function AllowNotificationsBanner() {
  const t = useT();
  const { userHasNotificationPermissions, handleShowNotificationReminder } = useReminders();

  useEffect(() => {
    // The provider starts with true, so nothing is reported until its check has answered false.
    // Renders with an unchanged flag don't report again.
    if (!userHasNotificationPermissions) trackEvent({ action: HEAP_EVENTS.ALLOW_NOTIFICATIONS_BANNER_SHOWN });
  }, [userHasNotificationPermissions]);

  if (userHasNotificationPermissions) return null;

  function allow() {
    trackEvent({ action: HEAP_EVENTS.ALLOW_NOTIFICATIONS_BANNER_CLICKED });
    handleShowNotificationReminder();
  }

  return (
    <HStack px="$4" py="$3" space="md" alignItems="center" bg="$bgLightRaised">
      <VStack flex={1}>
        <Text fontFamily="$bold">{t('Stay up to date')}</Text>
        <Text size="sm">{t('Turn on push notifications')}</Text>
      </VStack>
      <Button variant="link" size="sm" hitSlop={8} onPress={allow}>
        <ButtonText textDecorationLine="underline">{t('Allow')}</ButtonText>
      </Button>
    </HStack>
  );
}
