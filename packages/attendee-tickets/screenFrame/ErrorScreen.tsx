/*
 * Tells the user that something failed, and offers another try, a sign-out or both, as the caller
 * asks. ErrorScreen picks the frame, a plain scroll view or one with a header, and Message holds
 * the text, the buttons and their state. While either action runs, both buttons are disabled, so a
 * retry and a sign-out cannot overlap. After a sign-out begun here, the sign-in opens only once
 * the auth state says that nobody is signed in.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { Authentication, useAuth, useFailureTitle, useMixedLinkTo, useT } from 'attendee-common';
import { Button, ButtonText, Text, VStack } from 'pellucine';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { ErrorScreenImage } from '../images/ErrorScreenImage';
import { logAction } from '../telemetry/devTracker';
import { LogActions } from '../telemetry/LogActions';
import { HeaderNavigation } from './HeaderNavigation';

interface Props {
  /** Does the failed thing again. The buttons rest until its promise has settled. */
  retry?: () => unknown;
  /** What the diagnostics are told about each retry. */
  retryMetadata?: Record<string, unknown>;
  /** Leads back from the header. */
  navigation?: Pick<NavigationProp<ParamListBase>, 'goBack'>;
  /**
   * Replaces the general failure title. An empty string counts as a title, since only null or
   * undefined falls back.
   */
  title?: string;
  description?: string;
  /**
   * Without the header, navigation is not used.
   */
  showHeader?: boolean;
  /** On iOS; Android keeps the content at the top. */
  centerContent?: boolean;
  /** While somebody is signed in. */
  showSignOutButton?: boolean;
}

export function ErrorScreen({ navigation, showHeader = false, ...message }: Props) {
  if (!showHeader) {
    return (
      <ScrollView contentContainerStyle={styles.page}>
        <Message {...message} />
      </ScrollView>
    );
  }
  // The bar has its back button even when no navigation was given; a press then does nothing.
  return (
    <HeaderNavigation navigateTo={() => navigation?.goBack()}>
      <Message {...message} />
    </HeaderNavigation>
  );
}

function Message({
  retry,
  retryMetadata,
  title,
  description,
  centerContent = false,
  showSignOutButton = false,
}: Omit<Props, 'navigation' | 'showHeader'>) {
  const t = useT();
  const failureTitle = useFailureTitle();
  const linkTo = useMixedLinkTo();
  const { loggedIn } = useAuth();
  const [isRetrying, setIsRetrying] = useState(false);
  const [isSigningOut, setIsSigningOut] = useState(false);
  const isDisabled = isRetrying || isSigningOut;

  // The retry is logged before it starts, so failed ones are reported too. Metadata is spread
  // last, so a feature in it would replace 'Tickets'.
  async function tryAgain() {
    logAction(LogActions.ErrorScreenRetryClicked, { feature: 'Tickets', ...retryMetadata });
    setIsRetrying(true);
    try {
      // Awaiting also accepts a retry that returns no promise, and the catch takes one that throws
      // at once.
      if (retry) await retry();
    } catch {
      // This screen stays, and says all there is to say.
    }
    // Reached after success and failure alike, because the catch swallows the error.
    setIsRetrying(false);
  }

  // Success leaves the flag set, since the auth state may change later than logout settles. Only a
  // refusal frees the buttons here.
  async function signOut() {
    setIsSigningOut(true);
    try {
      await Authentication.logout();
    } catch {
      setIsSigningOut(false);
    }
  }

  // Both parts are needed: being a guest, or being signed out from elsewhere, must not open the
  // sign-in.
  const hasSignedOut = isSigningOut && !loggedIn;
  // An effect event calls the latest linkTo without making it a dependency, so a new linkTo cannot
  // run the effect again.
  const openSignIn = useEffectEvent(() => linkTo('/signin'));
  useEffect(() => {
    if (!hasSignedOut) return;
    // Clearing the flag turns hasSignedOut false again, which readies the effect for a later
    // sign-out and frees the retry button.
    setIsSigningOut(false);
    openSignIn();
  }, [hasSignedOut]);

  return (
    <VStack space="lg" style={[styles.message, centerContent && Platform.OS === 'ios' && styles.centered]}>
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={t('something went wrong')}
        style={styles.picture}
      >
        <ErrorScreenImage width="100%" height="100%" />
      </View>
      <Text size="xl" fontFamily="$medium" textAlign="center">
        {title ?? failureTitle}
      </Text>
      {description !== undefined && <Text textAlign="center">{description}</Text>}
      {showSignOutButton && loggedIn && (
        <Button onPress={signOut} isDisabled={isDisabled}>
          <ButtonText>{t('Sign out')}</ButtonText>
        </Button>
      )}
      {retry && (
        <Button onPress={tryAgain} isDisabled={isDisabled}>
          <ButtonText>{t('Try again')}</ButtonText>
        </Button>
      )}
    </VStack>
  );
}

/**
 * The page and the message grow to fill the screen, which gives the picture height to take. It
 * starts at 100 and grows to 353 at most; centring shares out only what is left after that.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  message: { flexGrow: 1, alignItems: 'center', paddingHorizontal: 16, paddingBottom: 16 },
  centered: { justifyContent: 'center' },
  // Smaller where the phone or the type leaves less room.
  picture: { width: '100%', maxHeight: 353, flexBasis: 100, flexGrow: 1 },
});
