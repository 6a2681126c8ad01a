/*
 * Gives its caller a function that saves a name and confirms it with a toast. The name is compared
 * with the one being saved at that moment or, if there is none, with the loaded profile, and only
 * the parts that differ are sent. A failed save is logged.
 */
import { Logger } from 'attendee-common';
import { useToast } from 'pellucine';
import { useRef } from 'react';
import { useWindowDimensions } from 'react-native';
import { useUpdateUserData } from '../data/account/useUpdateUserData';
import { useUserProfileData } from '../data/userProfile/useUserProfileData';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';
import { AccountToast } from './AccountToast';

interface Name {
  firstName: string;
  lastName: string;
}

/** Returns a function that saves what is new in a name. A blank part is never saved. */
export function useSaveName() {
  const { userData } = useUserProfileData();
  const { updateUserData } = useUpdateUserData();
  const { width } = useWindowDimensions();
  const toast = useToast();
  // Leaving the screen takes the focus from a field, and so submits the form twice.
  const beingSaved = useRef<Name>(undefined);

  function confirm() {
    toast.closeAll();
    toast.show({
      placement: 'bottom',
      avoidKeyboard: true,
      containerStyle: { width },
      render: () => <AccountToast />,
    });
  }

  return async (name: Name) => {
    const { firstName, lastName } = name;
    const saved = beingSaved.current ?? userData;
    // One blank part holds back the other one too.
    if (firstName.trim() === '' || lastName.trim() === '') return;
    // If "Ann Lee" becomes "Ann Li", the code goes on and sends `lastName` alone.
    if (firstName === saved.firstName && lastName === saved.lastName) return;

    trackEvent({ action: HEAP_EVENTS.SAVE_ACCOUNT_SETTINGS });
    // Set before the wait, so a second submit of the same name finds nothing new.
    beingSaved.current = name;
    await updateUserData({
      ...(firstName !== saved.firstName && { firstName }),
      ...(lastName !== saved.lastName && { lastName }),
    }).then(confirm, error => Logger.log('Error saving name', error));
    // A later save may have put its own name here, which must stay until that one ends.
    if (beingSaved.current === name) beingSaved.current = undefined;
  };
}
