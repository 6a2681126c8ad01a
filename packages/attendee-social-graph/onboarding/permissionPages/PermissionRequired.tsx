/*
 * Draws the page that the contacts permission views share, and ties it to the system's settings.
 * The button reports its event and opens the settings; when the user comes back to the app, the
 * permission is checked again, and a grant replaces this page with the loading of the contacts.
 * Closing the page broadcasts that the permission wasn't granted and steps back.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { fireAndForget, permissions, useIsCurrentScreen, useT, useUserReturn } from 'attendee-common';
import { DeviceContacts } from '../../contactSync/DeviceContacts';
import { broadcastContactsPermissionNotGranted } from '../../permissions/onboardingBroadcasts';
import { Routes } from '../../Routes';
import { trackEvent } from '../../telemetry/telemetry';
import { PeoplePage } from '../stack/PeoplePage';
import { useStepBack } from '../stack/useStepBack';
import { useScreenViewOnFocus } from './useScreenViewOnFocus';

interface Props {
  headingText: string;
  descriptionText: string;
  analyticsEvent: { onButtonClick: string; onScreenView: string };
}

/** Sends the user to the system's settings for the contacts permission, and goes on once they have granted it. */
export function PermissionRequired({ headingText, descriptionText, analyticsEvent }: Props) {
  const t = useT();
  const stepBack = useStepBack();
  const navigation = useNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  useScreenViewOnFocus(analyticsEvent.onScreenView);

  // Only Android needs it: iOS ends the app when the permission changes.
  useUserReturn(() =>
    fireAndForget('Error checking the contacts permission', async () => {
      const status = await DeviceContacts.checkPermissionStatus();
      // The check takes time, and the user can close the page meanwhile; without the second test,
      // the replacement would hit whatever screen is current by then. Any status but 'granted'
      // leaves the user here.
      if (status !== 'granted' || !isCurrentScreen()) return;
      // Replacing instead of pushing takes this page out of the stack, so going back doesn't lead
      // to it again.
      navigation.dispatch(StackActions.replace(Routes.loadContacts));
    }),
  );

  function close() {
    broadcastContactsPermissionNotGranted();
    stepBack();
  }

  function openSettings() {
    trackEvent({ action: analyticsEvent.onButtonClick });
    fireAndForget('Error opening the settings', () => permissions.openSettings());
  }

  return (
    <PeoplePage
      headingText={headingText}
      descriptionText={descriptionText}
      buttonText={t('Change permissions')}
      onButtonPress={openSettings}
      onClose={close}
    />
  );
}
