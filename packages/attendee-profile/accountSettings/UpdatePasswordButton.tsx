import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useT } from 'attendee-common';
import { icons } from 'pellucine';
import { ActionItem } from '../accountTab/menu/ActionItem';
import { useProfileContext } from '../data/account/ProfileContext';
import type { SetPasswordEmailParams } from '../password/SetPasswordEmailTrigger';
import { ROUTES } from '../Routes';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';

type PasswordRoutes = {
  [ROUTES.changePassword]: undefined;
  [ROUTES.setPasswordEmail]: SetPasswordEmailParams;
};

export function UpdatePasswordButton({ email }: { email: string }) {
  const t = useT();
  const navigation = useNavigation<NavigationProp<PasswordRoutes>>();
  const { hasPassword, isPasswordKnown, checkSoftAccount } = useProfileContext();

  function openPassword() {
    // A user with a password must not be sent a link to add one.
    if (!isPasswordKnown) {
      if (email) checkSoftAccount(email);
      return;
    }
    trackEvent({ action: HEAP_EVENTS.OPEN_EDIT_PASSWORD });
    if (hasPassword) navigation.navigate(ROUTES.changePassword);
    else navigation.navigate(ROUTES.setPasswordEmail, { hasPressed: true });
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
