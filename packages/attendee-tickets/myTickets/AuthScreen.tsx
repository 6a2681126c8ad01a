/*
 * Shows a guest a short text and a button that leads to the sign-in route. MyTickets draws it in
 * place of the lists once it has been in front and knows that nobody is signed in.
 */
import { useMixedLinkTo, useT } from 'attendee-common';
import { Button, ButtonText, icons, PellucineIcon, Text, VStack } from 'pellucine';
import { useEffect } from 'react';
import { stopStartupTraceForTimeToInteract } from '../telemetry/devTracker';
import { ScreenTitle } from './ScreenTitle';

/** Asks a guest to sign in. */
export function AuthScreen() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  // Nothing loads here, so the trace ends as soon as the screen has mounted.
  useEffect(() => void stopStartupTraceForTimeToInteract(), []);
  return (
    <>
      <ScreenTitle />
      <VStack flex={1} space="xl" alignItems="center" justifyContent="center" px="$4">
        <PellucineIcon as={icons.custom.EventTicket} size="xl" style={{ transform: [{ scale: 1.3 }] }} />
        <Text size="lg" textAlign="center">
          {t('Looking for your tickets?')}
        </Text>
        <Button action="secondary" rounded="$full" onPress={() => linkTo('/signin')}>
          <ButtonText>{t('Sign in')}</ButtonText>
        </Button>
      </VStack>
    </>
  );
}
