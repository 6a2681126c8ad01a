import { fireAndForget, type PermissionStatus, permissions } from 'attendee-common';
import { useEffect, useState } from 'react';
import { AppState, Platform } from 'react-native';
import { DeviceContacts } from '../../contactSync/DeviceContacts';
import { isPhoneNumberVerified } from '../../permissions/isPhoneNumberVerified';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';

/** Checks the contacts permission on mount and whenever the app returns to the foreground. */
export function useContactsAccess() {
  const [status, setStatus] = useState<PermissionStatus>();
  const [isRefused, setIsRefused] = useState(false);

  useEffect(() => {
    let isMounted = true;
    let hasAsked = false;

    async function readStatus() {
      if (!(await isPhoneNumberVerified())) return undefined;
      const current = await DeviceContacts.checkPermissionStatus();
      // Android reports a blocked permission as "denied" until it is requested. Only once, because the
      // request itself takes the app out of the foreground and back.
      if (current !== 'denied' || Platform.OS !== 'android' || hasAsked || !isMounted) return current;
      hasAsked = true;
      return DeviceContacts.requestAccess();
    }

    const check = () =>
      fireAndForget('Error checking the contacts permission', async () => {
        const current = await readStatus();
        setStatus(current);
        setIsRefused(current === 'denied' || current === 'blocked');
      });

    check();
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') check();
    });
    return () => {
      isMounted = false;
      subscription.remove();
    };
  }, []);

  function changePermissions() {
    trackEvent({ action: HEAP_EVENTS.CHANGE_PERMISSIONS_CLICKED });
    fireAndForget('Error changing the contacts permission', async () => {
      if (status === 'blocked' || Platform.OS === 'android') await permissions.openSettings();
      else setStatus(await DeviceContacts.requestAccess());
    });
  }

  return { isRefused, changePermissions };
}
