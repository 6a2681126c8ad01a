/*
 * Invites a guest to sign in: the button records the attempt and then follows the link to the
 * sign-in route. The outermost stack reports its layout to the parent, so the measured height
 * includes the padding, and GuestProfile can place its scroll shadow at the header's lower edge.
 */
import { PageTitle, useMixedLinkTo, useT } from 'attendee-common';
import { Button, ButtonText, Text, VStack } from 'pellucine';
import type { ViewProps } from 'react-native';
import { QuorviaLogo } from '../avatars/QuorviaLogo';
import { EXTERNAL_ROUTES } from '../Routes';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';

export function GuestProfileHeader({ onLayout }: Pick<ViewProps, 'onLayout'>) {
  const t = useT();
  const linkTo = useMixedLinkTo();

  function signIn() {
    trackEvent({ action: HEAP_EVENTS.LOGIN_ATTEMPT_CLICK });
    linkTo(`/${EXTERNAL_ROUTES.signin}`);
  }

  return (
    <VStack space="lg" p="$4" onLayout={onLayout}>
      <QuorviaLogo />
      <VStack space="sm">
        <PageTitle size="4xl">{t('Sign in to find fun things to do')}</PageTitle>
        <Text>{t('Get better recommendations, connect with friends, and find events!')}</Text>
      </VStack>
      <Button size="lg" onPress={signIn}>
        <ButtonText>{t('Sign in')}</ButtonText>
      </Button>
    </VStack>
  );
}
