import {
  DevViewTracingProvider,
  fireAndForget,
  mailApps,
  ScrollViewWithTopNavBar,
  usePressGuard,
  useSession,
  useT,
  whileSameAccount,
} from 'attendee-common';
import { Box, Button, ButtonText, Heading, Spinner, Text, VStack } from 'pellucine';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { triggerSetPasswordEmailApi } from '../data/account/accountApi';
import { useUserBasicInfo } from '../data/userProfile/useUserBasicInfo';
import { DEV_TRACES, DEV_VIEWS } from '../telemetry/traces';
import { useStopTti } from '../telemetry/useStopTti';
import { usePasswordToast } from './usePasswordToast';

/** Sends the user a link to add a password as soon as it opens. */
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
  const { bottom } = useSafeAreaInsets();
  const { email, isLoading, resend } = useSetPasswordEmail();
  useStopTti();

  return (
    <Box flex={1} bg="$bgLightBase">
      <ScrollViewWithTopNavBar>
        {email !== '' && <SetPasswordTextContent email={email} />}
        {isLoading && <Spinner size="large" mt="$10" />}
      </ScrollViewWithTopNavBar>
      <VStack px="$4" space="sm" style={{ paddingBottom: bottom + 16 }}>
        <OpenEmailAppButton />
        <Button variant="link" onPress={resend}>
          <ButtonText>{t('Resend link')}</ButtonText>
        </Button>
      </VStack>
    </Box>
  );
}

function SetPasswordTextContent({ email }: { email: string }) {
  const t = useT();
  return (
    <VStack px="$4" space="md">
      <Heading size="2xl">{t("Let's verify your account")}</Heading>
      <Text>
        {t(
          'We sent a link to {email} to add a password to your account. For your security, this link expires in 2 hours.',
          { email },
        )}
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

/** Opened by a link, the screen may have to wait for the address. */
function useSetPasswordEmail() {
  const { data: user, isLoading, refetch } = useUserBasicInfo();
  const email = user?.email ?? '';
  const { reportFailure } = usePasswordToast();
  const isSent = useRef(false);

  const send = () => whileSameAccount(triggerSetPasswordEmailApi({ email })).catch(reportFailure);

  const sendOnce = useEffectEvent(() => {
    if (isSent.current) return;
    isSent.current = true;
    send();
  });
  useEffect(() => {
    if (email) sendOnce();
  }, [email]);

  const reportUnknownAddress = useEffectEvent(() => reportFailure());
  const isAddressMissing = !email && !isLoading;
  useEffect(() => {
    if (isAddressMissing) reportUnknownAddress();
  }, [isAddressMissing]);

  const resend = usePressGuard(() => void (email ? send() : refetch()));

  return { email, isLoading: !email && isLoading, resend };
}
