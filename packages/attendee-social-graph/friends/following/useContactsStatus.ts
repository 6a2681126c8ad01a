import { useQuery, useQueryClient } from '@tanstack/react-query';
import type { PermissionStatus } from 'attendee-common';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { DeviceContacts } from '../../contactSync/DeviceContacts';
import { isPhoneNumberVerified } from '../../permissions/isPhoneNumberVerified';

/**
 * The contacts permission, checked on mount and when the app returns to the foreground. Cached like the lists, which
 * would otherwise wait for it on every visit.
 */
export function useContactsStatus() {
  const client = useQueryClient();
  const {
    data: status,
    isPending,
    refetch,
  } = useQuery({ queryKey: QUERY_KEY, queryFn: readStatus, retry: false });

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state === 'active') refetch();
    });
    return () => subscription.remove();
  }, [refetch]);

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
