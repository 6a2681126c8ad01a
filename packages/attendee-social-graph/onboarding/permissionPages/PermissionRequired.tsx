import { fireAndForget, permissions, useT } from 'attendee-common';
import { broadcastContactsPermissionNotGranted } from '../../permissions/onboardingBroadcasts';
import { trackEvent } from '../../telemetry/telemetry';
import { PeoplePage } from '../stack/PeoplePage';
import { useStepBack } from '../stack/useStepBack';
import { useScreenViewOnFocus } from './useScreenViewOnFocus';

interface Props {
  headingText: string;
  descriptionText: string;
  analyticsEvent: { onButtonClick: string; onScreenView: string };
}

/** Sends the user to the system's settings for the contacts permission. */
export function PermissionRequired({ headingText, descriptionText, analyticsEvent }: Props) {
  const t = useT();
  const stepBack = useStepBack();
  useScreenViewOnFocus(analyticsEvent.onScreenView);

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
