/*
 * Reports changes of a switch and the closing of the settings screen, choosing between two events
 * by the position that the switch is moving to.
 */
import { trackEvent } from '../../telemetry/telemetry';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

export function trackNotificationTypeToggled(typeName: string, activated: boolean) {
  trackEvent({
    action: activated ? HEAP_EVENTS.NOTIFICATION_TYPE_ACTIVATED : HEAP_EVENTS.NOTIFICATION_TYPE_DEACTIVATED,
    params: { notification_name: typeName },
  });
}

export const trackCloseNotificationPreferences = () =>
  trackEvent({ action: HEAP_EVENTS.CLOSE_NOTIFICATION_PREFERENCES });
