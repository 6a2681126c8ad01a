/*
 * Draws the button of an online event; a press is counted first and then opens the address or logs
 * that there is none.
 */
import { fireAndForget, openAddress, useT } from 'attendee-common';
import { Button, ButtonIcon, ButtonText, icons } from 'pellucine';
import { trackEvent } from '../telemetry/analytics';
import { logAction } from '../telemetry/devTracker';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { LogActions } from '../telemetry/LogActions';

/** Leads to the page of an online event. */
export function GoToEventButton({ url }: { url: string | null }) {
  const t = useT();
  function open() {
    trackEvent({ action: HEAP_EVENTS.VIEW_ONLINE_EVENT_LINK });
    // Null and an empty string both end in the log. The button gives no sign of that beforehand.
    if (url) fireAndForget('goToEvent', () => openAddress(url));
    else logAction(LogActions.EventDataMissing, { error: 'Digital content URL is undefined' });
  }
  return (
    <Button size="lg" action="primary" onPress={open}>
      <ButtonText>{t('Go to event')}</ButtonText>
      <ButtonIcon as={icons.custom.ActionLaunch} ml="$2" />
    </Button>
  );
}
