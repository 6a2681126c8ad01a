/*
 * Explains how gifted tickets are claimed and offers a button to the web site of the current
 * environment. While it is mounted it also uses the order list, through which a finished claim
 * becomes known. A press goes to `claim`, which counts it, checks that there is an address and
 * opens it.
 */
import { fireAndForget, openAddress, useT } from 'attendee-common';
import { Button, ButtonIcon, ButtonText, icons, Text, VStack } from 'pellucine';
import { Platform } from 'react-native';
import { getQuorviaBaseUrl } from '../data/environment/environments';
import { useOrders } from '../data/orderQueries/useOrders';
import { useEnvironment } from '../data/session/TicketsConfigProvider';
import { trackEvent } from '../telemetry/analytics';
import { getErrorLogAction, getSuccessLogAction, logAction } from '../telemetry/devTracker';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { LogActions } from '../telemetry/LogActions';

/** Gifted tickets are claimed on the web site. */
export function ClaimGiftedTicket() {
  const t = useT();
  const { environment } = useEnvironment();
  // Only the list tells that it was claimed, once the user is back from there.
  useOrders({ isPulling: false });
  return (
    <VStack space="lg">
      <Text textAlign="center">
        {t(
          "You're almost there! To claim your gifted tickets, you'll need to log in on our website. Use your credentials to access your account, then head to 'Tickets' to find them waiting for you. Let's get you ready for the event!",
        )}
      </Text>
      <Button size="lg" action="primary" onPress={() => claim(getQuorviaBaseUrl(environment))}>
        <ButtonText>{t('Claim your ticket')}</ButtonText>
        <ButtonIcon as={icons.custom.ActionLaunch} ml="$2" />
      </Button>
    </VStack>
  );
}

function claim(webHost: string) {
  trackEvent({ action: HEAP_EVENTS.CLAIM_TICKET });
  // With no address there is nothing to open, so the press is logged as an error and ends here.
  if (!webHost) {
    logAction(getErrorLogAction(LogActions.ClaimTicket));
    return;
  }
  // Logged before the page opens: it means that an address was there, not that the ticket has been
  // claimed.
  logAction(getSuccessLogAction(LogActions.ClaimTicket));
  // Android opens the base address itself, other platforms the sign-in page under it. The path
  // brings its own slash, so the base should end without one. Nothing waits for the opening.
  fireAndForget('claimTicket', () => openAddress(Platform.OS === 'android' ? webHost : `${webHost}/signin/`));
}
