/*
 * Puts a sign-out button in the menu and holds the open state of the confirmation sheet. A press
 * only opens the sheet; cancelling closes it, and confirming starts the logout and clears the
 * account badge. Each of these steps reports its own event first.
 */
import { useLogout, useT } from 'attendee-common';
import { Button, ButtonIcon, ButtonText, icons } from 'pellucine';
import { useState } from 'react';
import { setAccountBadge } from '../../../notifications/accountBadge/accountBadge';
import { HEAP_EVENTS } from '../../../telemetry/heapEvents';
import { trackEvent } from '../../../telemetry/telemetry';
import { LogoutSheet } from './LogoutSheet';

/** "Sign out", which asks first. The signed-in screens go away with it, this one too. */
export function Logout() {
  const t = useT();
  const { logout } = useLogout();
  const [isOpen, setIsOpen] = useState(false);

  return (
    <>
      <Button
        variant="link"
        mx="$4"
        px="$0"
        minHeight={48}
        gap="$3"
        justifyContent="flex-start"
        borderRadius="$sm"
        onPress={() => {
          trackEvent({ action: HEAP_EVENTS.LOGOUT_ATTEMPT_CLICK });
          setIsOpen(true);
        }}
      >
        <ButtonIcon as={icons.custom.ActionSignOut} color="$black" />
        <ButtonText fontFamily="$regular">{t('Sign out')}</ButtonText>
      </Button>
      <LogoutSheet
        isOpen={isOpen}
        onCancel={() => {
          trackEvent({ action: HEAP_EVENTS.LOGOUT_CANCEL });
          setIsOpen(false);
        }}
        onConfirm={() => {
          trackEvent({ action: HEAP_EVENTS.LOGOUT_SUCCESS });
          // Not awaited, so the badge is cleared without waiting for the sign-out to finish.
          // isOpen stays true here, which leaves the sheet up until this component unmounts.
          logout();
          // The host may take a while to sign out.
          setAccountBadge(false);
        }}
      />
    </>
  );
}
