import { useT } from 'attendee-common';
import { Button, ButtonText, HStack, Text, VStack } from 'pellucine';
import { useEffect } from 'react';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';

export function AllowNotificationsBanner({ onAllow }: { onAllow: () => void }) {
  const t = useT();
  useEffect(() => trackEvent({ action: HEAP_EVENTS.ALLOW_NOTIFICATIONS_BANNER_SHOWN }), []);

  function allow() {
    trackEvent({ action: HEAP_EVENTS.ALLOW_NOTIFICATIONS_BANNER_CLICKED });
    onAllow();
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
