/*
 * Explains to a user who has shared only some contacts why no more suggestions appear. It differs
 * from the page for missing access only in its texts and screen view name; the button reports the
 * same event on both.
 */
import { useT } from 'attendee-common';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { VIEWS } from '../../telemetry/views';
import { PermissionRequired } from './PermissionRequired';

export function LimitedContactsPermissionView() {
  const t = useT();
  return (
    <PermissionRequired
      headingText={t("We don't have more suggestions because your contacts are limited")}
      descriptionText={t('To add more people, change the permissions in your device settings')}
      analyticsEvent={{
        onScreenView: VIEWS.LIMITED_CONTACTS_PERMISSION,
        onButtonClick: HEAP_EVENTS.CHANGE_PERMISSIONS_CLICKED,
      }}
    />
  );
}
