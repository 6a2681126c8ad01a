import { fireAndForget, type PermissionStatus } from 'attendee-common';
import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { DeviceContacts } from '../../contactSync/DeviceContacts';
import { isPhoneNumberVerified } from '../../permissions/isPhoneNumberVerified';

/** Checks the contacts permission of a user with a verified number, on mount and when the app returns to the foreground. */
export function useContactsStatus() {
  const [isKnown, setKnown] = useState(false);
  const [status, setStatus] = useState<PermissionStatus>();

  useEffect(() => {
    const check = () =>
      fireAndForget('Error checking the contacts permission', async () => {
        const isVerified = await isPhoneNumberVerified();
        setStatus(isVerified ? await DeviceContacts.checkPermissionStatus() : undefined);
      }).then(() => setKnown(true));

    check();
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') check();
    });
    return () => subscription.remove();
  }, []);

  return { isKnown, status, setStatus };
}
