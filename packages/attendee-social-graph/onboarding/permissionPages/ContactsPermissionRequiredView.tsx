/*
 * Tells the user that the app can't read their contacts, and offers the way to the device's
 * settings. It supplies only the texts and the two analytics names; PermissionRequired does the
 * tracking, opens the settings and decides where to go next.
 */
import { useT } from 'attendee-common';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { VIEWS } from '../../telemetry/views';
import { PermissionRequired } from './PermissionRequired';

export const ContactsPermissionRequiredContainerView = () => <ContactsPermissionRequiredView />;

function ContactsPermissionRequiredView() {
  const t = useT();
  return (
    <PermissionRequired
      headingText={t("We can't access your contacts")}
      descriptionText={t("Update permissions in your device's settings")}
      analyticsEvent={{
        onScreenView: VIEWS.CONTACTS_PERMISSION_REQUIRED,
        onButtonClick: HEAP_EVENTS.CHANGE_PERMISSIONS_CLICKED,
      }}
    />
  );
}
