/*
 * Shows the phone number of the private profile and, if there is none, leads to the host's page
 * for registering one. A press needs to know that the number is missing: after a successful load
 * it uses the loaded profile, otherwise it fetches again and decides by that answer.
 */
import {
  useAuth,
  useContainerFocus,
  useFailureTitle,
  useIsCurrentScreen,
  useMixedLinkTo,
  useStableCallback,
  useT,
} from 'attendee-common';
import { usePrivateProfile } from '../data/userProfile/usePrivateProfile';
import { EXTERNAL_ROUTES } from '../Routes';
import { useToastWithIcon } from '../toasts/useToastWithIcon';
import { SettingsRow } from './SettingsRow';

/** A number can be registered here, but not changed. */
export function PhoneNumberPicker() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const isCurrentScreen = useIsCurrentScreen();
  const isTabShown = useContainerFocus();
  // Asked after the wait in `register`, when the user may have changed the tab or the screen.
  const isInSight = useStableCallback(() => isTabShown && isCurrentScreen());
  const { data: profile, isLoading, isLoadingError, isSuccess, refetch } = usePrivateProfile(useAuth());
  const failure = useFailureTitle();
  const showToast = useToastWithIcon({ errorMessage: t('Something went wrong - please try again') });
  // An empty number counts as none, so the row can still be pressed.
  const hasNumber = Boolean(profile?.phoneNumber);

  async function register() {
    // Somebody whose number could not be loaded may have registered it.
    const { data, isError } = isSuccess ? { data: profile, isError: false } : await refetch();
    // The host would open the page over another tab.
    if (!isInSight()) return;
    // Comes after the check of the view, so a failure is not announced over another screen.
    if (isError) showToast('error');
    else if (data && !data.phoneNumber) linkTo(EXTERNAL_ROUTES.socialOnboarding);
  }

  return (
    <SettingsRow
      label={t('Phone number')}
      value={isLoadingError ? failure : (profile?.phoneNumber ?? '')}
      disabled={hasNumber || isLoading}
      isDimmed={hasNumber}
      onPress={register}
    />
  );
}
