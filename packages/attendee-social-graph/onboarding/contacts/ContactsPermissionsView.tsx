/*
 * Asks the user to sync their contacts, and explains why. The container sets up tracing around the
 * view; the view reads the step's parameters and hands the sync itself to useSyncContacts. That
 * hook offers two ways in: the handler of the main button, and a check that the effect starts when
 * the step was opened with askPermissionsDirectly. A second button leads to an introduction of the
 * feature.
 */
import { contactsSyncAnimation, OnboardingImage, PageTitle, useMixedLinkTo, useT } from 'attendee-common';
import { Button, ButtonSpinner, ButtonText, ScrollView, Text } from 'pellucine';
import { useEffect } from 'react';
import { useSyncContacts } from '../../permissions/useSyncContacts';
import { Routes } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { TTI_TRACES, VIEW_TRACES } from '../../telemetry/traces';
import { ViewDevTracingProvider } from '../../telemetry/ViewDevTracingProvider';
import { VIEWS } from '../../telemetry/views';
import { StepFooter } from '../stack/StepFooter';
import { StepPage } from '../stack/StepPage';
import { useStepParams } from '../stack/useStepParams';
import { useStepShown } from '../stack/useStepShown';

/**
 * The provider has to wrap the view from outside, so that the view's own hooks run within the
 * tracing context.
 */
export function ContactsPermissionsContainerView() {
  return (
    <ViewDevTracingProvider
      ttiTraceInfo={TTI_TRACES.CONTACTS_PERMISSION}
      viewInfo={VIEW_TRACES.CONTACTS_PERMISSION}
    >
      <ContactsPermissionsView />
    </ViewDevTracingProvider>
  );
}

function ContactsPermissionsView() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  // These come from the route, so askPermissionsDirectly is the string 'true' rather than a
  // boolean.
  const { displayType, phoneNumberVerified, askPermissionsDirectly } = useStepParams();
  // While isGoingOn is true, the main button is disabled and shows a spinner, which keeps a second
  // press from starting the same work again.
  const { syncContactsButtonHandler, checkPhoneNumberAndSyncContacts, isGoingOn } = useSyncContacts({
    displayType,
    phoneNumberVerified,
  });
  useStepShown(VIEWS.ONBOARDING_SYNC_CONTACTS);

  // The verification step pushes a new copy of this one, which then asks too.
  useEffect(() => {
    // Compared with the string, because a plain truth test would also accept 'false'.
    if (askPermissionsDirectly === 'true') checkPhoneNumberAndSyncContacts();
  }, [askPermissionsDirectly, checkPhoneNumberAndSyncContacts]);

  // Tracked with the name of this step, as the event itself doesn't say where it was pressed.
  function showHowItWorks() {
    trackEvent({ action: HEAP_EVENTS.MORE_INFO_CLICKED, params: { Screen: VIEWS.ONBOARDING_SYNC_CONTACTS } });
    linkTo(`/${Routes.featureIntroduction}`);
  }

  return (
    <StepPage>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={{ flexGrow: 1, padding: 16, gap: 16 }}>
        <PageTitle testID="contacts_permissions_title">{t('Find and follow friends')}</PageTitle>
        <Text testID="contacts_permissions_subtitle">
          {t(
            'See the events your friends attend and save by syncing your contacts and choosing who to follow.',
          )}
        </Text>
        <OnboardingImage source={contactsSyncAnimation} />
      </ScrollView>
      <StepFooter>
        <Button
          testID="contacts_permissions_sync_contacts_button"
          size="lg"
          gap={8}
          isDisabled={isGoingOn}
          onPress={syncContactsButtonHandler}
        >
          {isGoingOn && <ButtonSpinner />}
          <ButtonText>{t('Find friends')}</ButtonText>
        </Button>
        <Button
          testID="contacts_permissions_how_it_works_button"
          size="lg"
          variant="outline"
          onPress={showHowItWorks}
        >
          <ButtonText>{t('How it works')}</ButtonText>
        </Button>
      </StepFooter>
    </StepPage>
  );
}
