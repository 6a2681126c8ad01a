/*
 * Explains the feature and offers one main button, whose effect depends on the user. A guest is
 * sent to sign in, with the agreement to sync noted for afterwards. A signed-in user either starts
 * the contact sync here or, in the social graph app, is led to the onboarding flow. Each time the
 * view gains focus it reports a screen view, and after a sign-in was started it also checks
 * whether the user is already done and can go back.
 */
import {
  Logger,
  ScrollViewWithTopNavBar,
  useAuth,
  useMixedLinkTo,
  useStableCallback,
  useT,
  useViewFocusEffect,
} from 'attendee-common';
import { Button, ButtonSpinner, ButtonText, VStack } from 'pellucine';
import { useRef } from 'react';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { agreeToSync, agreeToSyncOnceSignedIn, forgetGuestAgreement } from '../../contactSync/syncConsent';
import { useSyncContacts } from '../../permissions/useSyncContacts';
import { ExternalRoutes, Routes } from '../../Routes';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent, trackScreenView } from '../../telemetry/telemetry';
import { VIEWS } from '../../telemetry/views';
import { useStepParams } from '../stack/useStepParams';
import { IntroductionSections } from './IntroductionSections';

interface Props {
  onBackPress: () => void;
  isSocialGraphApp?: boolean;
}

export function FeatureIntroductionContent({ onBackPress, isSocialGraphApp = false }: Props) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { loggedIn, loading } = useAuth();
  const { displayType } = useStepParams();
  const { syncContactsButtonHandler, isGoingOn } = useSyncContacts({ displayType });
  // A ref and not state, because it is only read when the focus returns and nothing drawn depends
  // on it.
  const hasStartedSignIn = useRef(false);

  useViewFocusEffect(
    useStableCallback(() => {
      trackScreenView({ screen: VIEWS.FEATURE_INTRODUCTION });
      // True once the user has gone from here to the sign-in page. A guest agreement still pending
      // on the return is dropped, so it cannot count for someone who signs in later by another
      // way.
      if (hasStartedSignIn.current) {
        forgetGuestAgreement();
        // The host runs the onboarding after this sign-in; whoever finished it there is done here too.
        StorageContext.get(ContextKey.HasSyncedOnce).then(
          hasSynced => hasSynced && onBackPress(),
          error => Logger.log('Logger', 'Error reading the contact sync state', error),
        );
      }
      // Without a cleanup, it would not run again after a visit to a screen above this one.
      return () => {};
    }),
  );

  // The flag and the agreement are set before navigating, so both are in place when this view
  // loses the focus and later regains it.
  function signIn() {
    hasStartedSignIn.current = true;
    agreeToSyncOnceSignedIn();
    linkTo(`/${ExternalRoutes.signin}?forceSocialOnboarding=true`);
  }

  // Inside the onboarding the shared handler does the whole job. In the social graph app the
  // agreement is recorded here first, and the flow opened by the link then asks for the permission
  // without a further press.
  function findFriends() {
    if (!isSocialGraphApp) return syncContactsButtonHandler();
    agreeToSync();
    trackEvent({
      action: HEAP_EVENTS.SYNC_CONTACTS_BUTTON_CLICKED,
      params: { Screen: VIEWS.ONBOARDING_SYNC_CONTACTS },
    });
    linkTo(`/${Routes.socialOnboarding}?askPermissionsDirectly=true`);
  }

  return (
    <ScrollViewWithTopNavBar
      title={t('How it works')}
      collapsedTitle={t('How it works')}
      overrideBackButtonBehavior={onBackPress}
      showsVerticalScrollIndicator={false}
    >
      <IntroductionSections />
      <VStack space="sm" p="$4">
        <Button
          testID="feature_introduction_sync_contacts_button"
          size="lg"
          gap={8}
          isDisabled={loading || isGoingOn}
          onPress={loggedIn ? findFriends : signIn}
        >
          {(loading || isGoingOn) && (
            <ButtonSpinner testID="feature_introduction_button_spinner" color="$white" />
          )}
          {!loading && (
            <ButtonText>{loggedIn ? t('Find friends') : t('Sign in and find friends')}</ButtonText>
          )}
        </Button>
        <Button testID="feature_introduction_back_button" size="lg" variant="outline" onPress={onBackPress}>
          <ButtonText>{t('Back')}</ButtonText>
        </Button>
      </VStack>
    </ScrollViewWithTopNavBar>
  );
}
