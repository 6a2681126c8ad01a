import { onUserReturn } from 'attendee-common';
import { useEffect, useEffectEvent } from 'react';
import { useProfileContext } from '../data/account/ProfileContext';

/** Keeps up with a password that the user sets outside the app. */
export function usePasswordCheck(email: string | undefined) {
  const { checkSoftAccount, findHasPassword } = useProfileContext();

  // The account's first screen has looked it up, unless a link has led straight to this one.
  const checkIfUnknown = useEffectEvent((address: string) => {
    // The look-up logs its own failure.
    findHasPassword(address).catch(() => {});
  });

  useEffect(() => {
    if (!email) return undefined;
    checkIfUnknown(email);
    return onUserReturn(() => checkSoftAccount(email));
  }, [email, checkSoftAccount]);
}
