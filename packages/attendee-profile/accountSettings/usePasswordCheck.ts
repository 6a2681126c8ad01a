import { onUserReturn } from 'attendee-common';
import { useEffect, useEffectEvent } from 'react';
import { useProfileContext } from '../data/account/ProfileContext';

/** Keeps up with a password that the user sets outside the app. */
export function usePasswordCheck(email: string) {
  const { isPasswordKnown, checkSoftAccount } = useProfileContext();

  // The account's first screen has looked it up, unless a link has led straight to this one.
  const checkIfUnknown = useEffectEvent(() => {
    if (!isPasswordKnown) checkSoftAccount(email);
  });

  useEffect(() => {
    if (!email) return undefined;
    checkIfUnknown();
    return onUserReturn(() => checkSoftAccount(email));
  }, [email, checkSoftAccount]);
}
