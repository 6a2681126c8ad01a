import { useIsFocused } from '@react-navigation/native';
import { useQuery, useQueryClient } from '@tanstack/react-query';
import { type PermissionStatus, useUserReturn } from 'attendee-common';
import { DeviceContacts } from '../../contactSync/DeviceContacts';
import { isPhoneNumberVerified } from '../../permissions/isPhoneNumberVerified';

/** The contacts permission. Cached like the lists, which would otherwise wait for it on every visit. */
export function useContactsStatus() {
  const client = useQueryClient();
  const {
    data: status,
    isPending,
    refetch,
  } = useQuery({
    queryKey: QUERY_KEY,
    queryFn: readStatus,
    retry: false,
    refetchOnWindowFocus: false,
  });
  // The user may have changed it in the system's settings, or in the onboarding on top of this screen.
  useUserReturn(() => void refetch(), !useIsFocused());

  return {
    isKnown: !isPending,
    status,
    setStatus: (changed: PermissionStatus) => client.setQueryData(QUERY_KEY, changed),
  };
}

const QUERY_KEY = ['contactsStatus'];

/** Null for a user who has refused access, but has no verified number to sync with. */
async function readStatus(): Promise<PermissionStatus | null> {
  const status = await DeviceContacts.checkPermissionStatus();
  const hasAccess = status === 'granted' || status === 'limited';
  return hasAccess || (await isPhoneNumberVerified()) ? status : null;
}
