/*
 * Shows the same offer as a sheet, until the user has closed it once. Both buttons end in
 * `handleCloseReaskSheet`, which remembers the closing, so a missing permission is offered as a
 * banner afterwards.
 */
import { ReminderSheet, useT } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { useReaskNotificationPermissionContext } from './ReaskNotificationPermissionProvider';
import { usePermissionTexts } from './usePermissionTexts';

export function EnableNotificationsSheet() {
  const t = useT();
  const { title, text, openSettings } = usePermissionTexts();
  const { showReaskAsSheet, handleCloseReaskSheet, reaskPermission } =
    useReaskNotificationPermissionContext();

  async function ask() {
    // Comes first, as closing at once would bring up the banner before the user has answered.
    await reaskPermission();
    await handleCloseReaskSheet();
  }

  return (
    <ReminderSheet isOpen={showReaskAsSheet} onClose={handleCloseReaskSheet} title={title} text={text}>
      <Button onPress={ask}>
        <ButtonText>{openSettings}</ButtonText>
      </Button>
      <Button variant="outline" onPress={handleCloseReaskSheet}>
        <ButtonText>{t('Cancel')}</ButtonText>
      </Button>
    </ReminderSheet>
  );
}
