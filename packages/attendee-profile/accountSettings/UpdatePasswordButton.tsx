import { useMixedLinkTo, useT } from 'attendee-common';
import { icons } from 'pellucine';
import { ActionItem } from '../accountTab/menu/ActionItem';
import { useProfileContext } from '../data/account/ProfileContext';
import { ROUTES } from '../Routes';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';

export function UpdatePasswordButton({ email }: { email: string }) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { hasPassword, isPasswordKnown, checkSoftAccount } = useProfileContext();

  function openPassword() {
    // A user with a password must not be sent a link to add one.
    if (!isPasswordKnown) {
      if (email) checkSoftAccount(email);
      return;
    }
    trackEvent({ action: HEAP_EVENTS.OPEN_EDIT_PASSWORD });
    linkTo(`/${hasPassword ? ROUTES.changePassword : ROUTES.setPasswordEmail}`);
  }

  return (
    <ActionItem
      isLink
      title={hasPassword ? t('Change password') : t('Set password')}
      leftIcon={icons.custom.ActionEdit}
      onPress={openPassword}
    />
  );
}
