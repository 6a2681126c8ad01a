import { useGoBackOrClose, useMixedLinkTo, useT } from 'attendee-common';
import { useEffect } from 'react';
import { withdrawAgreement } from './contactSync/syncConsent';
import { PeoplePage } from './onboarding/stack/PeoplePage';
import { ExternalRoutes } from './Routes';
import { stopStartupTrace } from './telemetry/telemetry';

/** What a guest sees in place of a screen that needs a user. After signing in they find that screen here. */
export function GuestPage() {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const goBackOrClose = useGoBackOrClose();

  useEffect(() => {
    stopStartupTrace();
  }, []);

  function signIn() {
    // A guest may have agreed to the contact sync elsewhere. This page doesn't mention it.
    withdrawAgreement();
    linkTo(`/${ExternalRoutes.signin}`);
  }

  return (
    <PeoplePage
      headingText={t('Find and follow friends')}
      buttonText={t('Sign in')}
      onButtonPress={signIn}
      onClose={goBackOrClose}
    />
  );
}
