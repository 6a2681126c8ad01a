/*
 * Requests the e-mail with the link and shows how far that has come. One hook holds the request
 * and its state, and the components only draw them. Until a send succeeds they show the known
 * address and "Set password"; afterwards `sentTo` switches them to the address used, a button for
 * the mail app and "Resend link". A failure goes to the toast and leaves the view as it was.
 */
import { type NavigationProp, useNavigation, useRoute } from '@react-navigation/native';
import {
  DevViewTracingProvider,
  fireAndForget,
  mailApps,
  PageTitle,
  ScrollViewWithTopNavBar,
  useOneAtATime,
  useSession,
  useT,
  whileSameAccount,
} from 'attendee-common';
import { Box, Button, ButtonSpinner, ButtonText, Text, VStack } from 'pellucine';
import { useEffect, useEffectEvent, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { triggerSetPasswordEmailApi } from '../data/account/accountApi';
import { useUserBasicInfo } from '../data/userProfile/useUserBasicInfo';
import { DEV_TRACES, DEV_VIEWS } from '../telemetry/traces';
import { useStopTti } from '../telemetry/useStopTti';
import { usePasswordToast } from './usePasswordToast';

/**
 * Sends the user a link to add a password: at once after a press on "Set password" in the account's settings. A link
 * can open the screen too, and then the user is asked first.
 */
export function SetPasswordEmailTrigger() {
  return (
    <DevViewTracingProvider
      ttiTraceInfo={DEV_TRACES.ttiSetPasswordEmailTrigger}
      viewInfo={DEV_VIEWS.setPasswordEmailTrigger}
    >
      <SetPasswordEmailTriggerContent key={useSession()} />
    </DevViewTracingProvider>
  );
}

function SetPasswordEmailTriggerContent() {
  const t = useT();
  // The buttons sit below the scroll view and have to clear the bottom inset themselves: an inset
  // of 34 gives a padding of 50.
  const { bottom } = useSafeAreaInsets();
  const { email, sentTo, isSending, send } = useSetPasswordEmail();
  useStopTti();

  return (
    <Box flex={1} bg="$bgLightBase">
      <ScrollViewWithTopNavBar>
        <SetPasswordTextContent email={email} sentTo={sentTo} />
      </ScrollViewWithTopNavBar>
      <VStack px="$4" space="sm" style={{ paddingBottom: bottom + 16 }}>
        {sentTo ? (
          <>
            <OpenEmailAppButton />
            <Button variant="link" onPress={() => send()}>
              <ButtonText>{t('Resend link')}</ButtonText>
            </Button>
          </>
        ) : (
          <Button isDisabled={isSending} onPress={() => send()}>
            {isSending && <ButtonSpinner mr="$2" />}
            <ButtonText>{t('Set password')}</ButtonText>
          </Button>
        )}
      </VStack>
    </Box>
  );
}

function SetPasswordTextContent({ email, sentTo }: { email?: string; sentTo?: string }) {
  const t = useT();
  return (
    <VStack px="$4" space="md">
      <PageTitle>{t("Let's verify your account")}</PageTitle>
      <Text>
        {sentTo
          ? t(
              'We sent a link to {email} to add a password to your account. For your security, this link expires in 2 hours.',
              { email: sentTo },
            )
          : email}
      </Text>
    </VStack>
  );
}

function OpenEmailAppButton() {
  const t = useT();
  return (
    <Button onPress={() => fireAndForget('openInbox', mailApps.openInbox)}>
      <ButtonText>{t('Open email app')}</ButtonText>
    </Button>
  );
}

export interface SetPasswordEmailParams {
  /** Set by the settings, whose user has asked for the e-mail. Another user of the same screen has not. */
  hasPressed?: boolean;
}

function useSetPasswordEmail() {
  const { data: user, refetch } = useUserBasicInfo();
  const { reportFailure } = usePasswordToast();
  const [sentTo, setSentTo] = useState<string>();

  async function sendLink() {
    // The user's data may not have loaded yet, or its load may have failed, so a press tries
    // again. If there is still no address, the throw below ends in the same toast as a failed
    // request.
    const email = user?.email || (await refetch()).data?.email;
    if (!email) throw new Error("The user's address is unknown");
    await whileSameAccount(triggerSetPasswordEmailApi({ email }));
    return email;
  }
  // Both outcomes are handled here, so a failed send doesn't reject. After a failed resend
  // `sentTo` keeps its address, and the view goes on offering "Resend link".
  const [send, isSending] = useOneAtATime(() => sendLink().then(setSentTo, reportFailure));

  const navigation = useNavigation<NavigationProp<Record<string, SetPasswordEmailParams>>>();
  const params: SetPasswordEmailParams | undefined = useRoute().params;
  const sendIfPressed = useEffectEvent(() => {
    // A link can't ask for it: its parameters are texts.
    if (params?.hasPressed !== true) return;
    // The flag has to go before the send. The content mounts again for the next session, and would
    // find `true` in the same route and send an e-mail that nobody asked for.
    navigation.setParams({ hasPressed: false });
    send();
  });
  // Runs once per mount. Later changes of the parameters, such as the reset above, don't send
  // again.
  useEffect(() => sendIfPressed(), []);

  return { email: user?.email, sentTo, isSending, send };
}
