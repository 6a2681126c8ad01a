import { fireAndForget, permissions, useT } from 'attendee-common';
import { Button, ButtonText, Heading, icons, PellucineIcon, ScrollView, Text } from 'pellucine';
import { broadcastContactsPermissionNotGranted } from '../../permissions/onboardingBroadcasts';
import { trackEvent } from '../../telemetry/telemetry';
import { ClosablePage } from '../stack/ClosablePage';
import { StepFooter } from '../stack/StepFooter';
import { useStepBack } from '../stack/useStepBack';
import { useScreenViewOnFocus } from './useScreenViewOnFocus';

interface Props {
  headingText: string;
  descriptionText: string;
  analyticsEvent?: { onButtonClick?: string; onScreenView?: string };
}

/** Sends the user to the system's settings for the contacts permission. */
export function PermissionRequired({ headingText, descriptionText, analyticsEvent }: Props) {
  const t = useT();
  const stepBack = useStepBack();
  useScreenViewOnFocus(analyticsEvent?.onScreenView);

  function close() {
    broadcastContactsPermissionNotGranted();
    stepBack();
  }

  function openSettings() {
    if (analyticsEvent?.onButtonClick) trackEvent({ action: analyticsEvent.onButtonClick });
    fireAndForget('Error opening the settings', () => permissions.openSettings());
  }

  return (
    <ClosablePage onClose={close}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={{
          flexGrow: 1,
          gap: 12,
          paddingHorizontal: 24,
          alignItems: 'center',
          justifyContent: 'center',
        }}
      >
        <PellucineIcon testID="person-group-icon" as={icons.custom.PersonGroup} size={64} />
        <Heading size="lg" textAlign="center">
          {headingText}
        </Heading>
        <Text textAlign="center">{descriptionText}</Text>
      </ScrollView>
      <StepFooter>
        <Button size="lg" onPress={openSettings}>
          <ButtonText>{t('Change permissions')}</ButtonText>
        </Button>
      </StepFooter>
    </ClosablePage>
  );
}
