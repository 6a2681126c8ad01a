/*
 * Offers a notification's actions behind a three-dot button: toggling between read and unread, and
 * deleting. The menu holds no state and changes nothing itself; it picks its labels by isRead and
 * hands each press to a callback of the parent, which does the update and its tracking. Only the
 * opening is tracked here.
 */
import { useT } from 'attendee-common';
import { Icon, icons, Menu, MenuItem, MenuItemLabel, Pressable, ThreeDotsIcon } from 'pellucine';
import { trackEvent } from '../../telemetry/telemetry';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

interface Props {
  isRead: boolean;
  toggleRead: () => void;
  deleteNotification: () => void;
}

export function ActivityNotificationMenu({ isRead, toggleRead, deleteNotification }: Props) {
  const t = useT();

  // Sent as text: an unread notification, which shows a badge in its row, gives has_badge "true".
  function trackOpening() {
    trackEvent({ action: HEAP_EVENTS.NOTIFICATION_MENU_CLICKED, params: { has_badge: String(!isRead) } });
  }

  return (
    <Menu
      placement="top right"
      onOpen={trackOpening}
      trigger={trigger => (
        <Pressable
          {...trigger}
          accessibilityRole="button"
          accessibilityLabel={t('Notification options menu')}
          accessibilityHint={t('Opens menu with notification options')}
          alignSelf="stretch"
          alignItems="center"
          justifyContent="center"
          w="$11"
          minHeight="$11"
        >
          <Icon as={ThreeDotsIcon} size="sm" />
        </Pressable>
      )}
    >
      <MenuItem
        textValue={isRead ? t('Mark notification as unread') : t('Mark notification as read')}
        onPress={toggleRead}
      >
        <Icon as={icons.Check} size="sm" />
        <MenuItemLabel>{isRead ? t('Mark unread') : t('Mark read')}</MenuItemLabel>
      </MenuItem>
      <MenuItem textValue={t('Delete notification')} onPress={deleteNotification}>
        <Icon as={icons.TrashIcon} size="sm" />
        <MenuItemLabel>{t('Delete')}</MenuItemLabel>
      </MenuItem>
    </Menu>
  );
}
