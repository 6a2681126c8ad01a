/*
 * Shows a row that leads either to changing the password or to setting one by email. A press looks
 * up through the profile context whether the address has a password, and the answer picks the
 * screen. Until that is known the title stays neutral, and a waiting press shows a spinner. A
 * failed look-up goes to `reportFailure` and opens nothing.
 */
import { type NavigationProp, useNavigation } from '@react-navigation/native';
import { useOneAtATime, useT } from 'attendee-common';
import { ButtonSpinner, icons } from 'pellucine';
import { ActionItem } from '../accountTab/menu/ActionItem';
import { useProfileContext } from '../data/account/ProfileContext';
import type { SetPasswordEmailParams } from '../password/SetPasswordEmailTrigger';
import { usePasswordToast } from '../password/usePasswordToast';
import { ROUTES } from '../Routes';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';

type PasswordRoutes = {
  [ROUTES.changePassword]: undefined;
  [ROUTES.setPasswordEmail]: SetPasswordEmailParams;
};

/** Without an address, the row is disabled. */
export function UpdatePasswordButton({ email }: { email: string | undefined }) {
  const t = useT();
  const navigation = useNavigation<NavigationProp<PasswordRoutes>>();
  const { hasPassword, isPasswordKnown, findHasPassword } = useProfileContext();
  const { reportFailure } = usePasswordToast();

  // Gets the answer of the look-up, not `hasPassword` from the render, which may be older than the
  // press.
  function openPassword(isChange: boolean) {
    // The user may have left meanwhile.
    if (!navigation.isFocused()) return;
    // Counts opened screens, not presses: a failed look-up or a screen left meanwhile sends
    // nothing.
    trackEvent({ action: HEAP_EVENTS.OPEN_EDIT_PASSWORD });
    if (isChange) navigation.navigate(ROUTES.changePassword);
    else navigation.navigate(ROUTES.setPasswordEmail, { hasPressed: true });
  }

  // A user with a password must not be sent a link to add one, so the press waits until it is known.
  const [press, isWaiting] = useOneAtATime((address: string) =>
    findHasPassword(address).then(openPassword).catch(reportFailure),
  );

  // Only used once `isPasswordKnown` is true.
  const knownTitle = hasPassword ? t('Change password') : t('Set password');
  return (
    <ActionItem
      isLink
      title={isPasswordKnown ? knownTitle : t('Password')}
      leftIcon={icons.custom.ActionEdit}
      rightContent={isWaiting && !isPasswordKnown && <ButtonSpinner />}
      disabled={!email}
      onPress={() => email && press(email)}
    />
  );
}
