/*
 * Renders the notification icon of the top bar. Its image, accessibility hint and event parameter
 * all follow the same unviewed flag, which is fetched again when the screen gains focus.
 */
import { TopNavBarIcon, useMixedFocusEffect, useMixedLinkTo, useStableCallback, useT } from 'attendee-common';
import { icons } from 'pellucine';
import { useHasUnviewedNotifications } from '../../data/notifications/useHasUnviewedNotifications';
import { ROUTES } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';

export function NotificationIcon() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { hasUnviewedNotifications, refetch } = useHasUnviewedNotifications();

  // Coming back from the notification center thus updates the badge. With cancelRefetch false, a
  // fetch already under way is kept instead of restarted, and void keeps the promise from being
  // returned as the effect's cleanup.
  useMixedFocusEffect(useStableCallback(() => void refetch({ cancelRefetch: false })));

  return (
    <TopNavBarIcon
      icon={
        hasUnviewedNotifications ? icons.custom.SystemNotificationsBadged : icons.custom.SystemNotifications
      }
      accessibilityLabel={t('Notifications')}
      accessibilityHint={hasUnviewedNotifications ? t('You have new notifications') : ''}
      onPress={() => {
        trackEvent({
          action: HEAP_EVENTS.NOTIFICATION_CENTER_CLICK,
          params: { has_badge: String(hasUnviewedNotifications) },
        });
        linkTo(`/${ROUTES.notificationCenter}`);
      }}
    />
  );
}
