/*
 * Shows the reminder and handles both ways out of it: closing it, or asking for the permission
 * first and closing then. Both end in handleOnClose, which removes the stored flag, tells the
 * parent and then reports the cancel event, so that event follows a granted permission too. The
 * parent owns whether the sheet is shown, while a ref remembers whether the present opening still
 * has to be closed.
 */
import { Button, ButtonText } from 'pellucine';
import { useEffect, useRef, useState } from 'react';
import { trackScreenView } from '../../analytics/trackEvent';
import { Logger } from '../../logger/Logger';
import { useT } from '../../translations/useT';
import { ReminderSheet } from '../reminderSheet/ReminderSheet';
import {
  HEAP_EVENTS,
  HEAP_SCREEN_VIEWS,
  HEAP_SCREENS,
  PROFILE_CATEGORY,
  trackReminderEvent,
} from './notificationAnalytics';
import { requestNotificationPermission } from './requestNotificationPermission';
import { removeUserSkippedNotificationsFlag } from './skippedNotifications';

interface NotificationReminderBottomSheetProps {
  showReminderSheet: boolean;
  /** Called by every close, after the app has forgotten that the user once skipped the question. */
  handleCloseReminderSheet: () => void;
}

/** "Turn on notifications". However the user closes it, Discover doesn't offer it again. */
export function NotificationReminderBottomSheet({
  showReminderSheet,
  handleCloseReminderSheet,
}: NotificationReminderBottomSheetProps) {
  const t = useT();
  const [isAsking, setIsAsking] = useState(false);
  // A ref and not state, because a second press must see the change before the next render.
  const isOpen = useRef(false);

  useEffect(() => {
    isOpen.current = showReminderSheet;
    if (!showReminderSheet) return;
    trackScreenView(HEAP_SCREEN_VIEWS.NOTIFICATION_REMINDER, {
      submission: 'true',
      Screen: HEAP_SCREENS.NOTIFICATION_REMINDER,
      category: PROFILE_CATEGORY,
    });
  }, [showReminderSheet]);

  /** Once for each opening, although the sheet can still be pressed while it moves out. */
  async function handleOnClose() {
    if (!isOpen.current) return;
    // Has to come before the await, or a press during the removal would pass the check above and
    // close twice.
    isOpen.current = false;
    // A failed removal is logged and doesn't keep the sheet open.
    await removeUserSkippedNotificationsFlag().catch(error =>
      Logger.log('NotificationReminder', 'Failed to forget the skipped notifications:', error),
    );
    handleCloseReminderSheet();
    trackReminderEvent(HEAP_EVENTS.MODAL_CANCEL);
  }

  async function allowNotifications() {
    trackReminderEvent(HEAP_EVENTS.REQUEST_NOTIFICATIONS);
    setIsAsking(true);
    await requestNotificationPermission();
    // Does nothing more if the sheet was already closed while the question was pending.
    await handleOnClose();
    setIsAsking(false);
  }

  return (
    <ReminderSheet
      isOpen={showReminderSheet}
      onClose={handleOnClose}
      title={t('Turn on notifications')}
      text={t('Never miss a moment. Get reminders for your saved events and more.')}
    >
      <Button size="lg" isDisabled={isAsking} onPress={allowNotifications}>
        <ButtonText>{t('Allow notifications')}</ButtonText>
      </Button>
    </ReminderSheet>
  );
}
