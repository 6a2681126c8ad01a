import { useAuth, useMixedLinkTo, useT } from 'attendee-common';
import { useUserProfileData } from '../data/userProfile/useUserProfileData';
import { EXTERNAL_ROUTES } from '../Routes';
import { SettingsRow } from './SettingsRow';

/** A number can be registered here, but not changed. */
export function PhoneNumberPicker() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { token, loggedIn } = useAuth();
  const { userData, isLoading } = useUserProfileData({ token, loggedIn });
  const hasNumber = userData.phoneNumber !== '';

  return (
    <SettingsRow
      label={t('Phone number')}
      value={userData.phoneNumber}
      disabled={hasNumber || isLoading}
      isDimmed={hasNumber}
      onPress={() => linkTo(EXTERNAL_ROUTES.socialOnboarding)}
    />
  );
}
