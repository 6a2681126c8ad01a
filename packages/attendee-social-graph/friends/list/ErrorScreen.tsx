import { useFailureTitle, useT } from 'attendee-common';
import { Button, ButtonText, Heading, Image, SafeAreaView } from 'pellucine';
import { useEffect } from 'react';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { logAction, trackEvent } from '../../telemetry/telemetry';
import { errorPicture } from '../images/pictures';

export function ErrorScreen({ retry }: { retry: () => void }) {
  const t = useT();
  const title = useFailureTitle();

  useEffect(() => {
    trackEvent({ action: HEAP_EVENTS.ERROR_SCREEN_SHOWN });
  }, []);

  function tryAgain() {
    console.log('Logging retry action: Social Graph');
    logAction('error_screen_retry_clicked');
    retry();
  }

  return (
    <SafeAreaView edges={['bottom']} flex={1} gap={16} pb="$8" alignItems="center" justifyContent="center">
      <Image source={errorPicture} alt="something went wrong" resizeMode="contain" w="$full" flexShrink={1} />
      <Heading size="md" textAlign="center">
        {title}
      </Heading>
      <Button px="$6" onPress={tryAgain}>
        <ButtonText>{t('Try Again')}</ButtonText>
      </Button>
    </SafeAreaView>
  );
}
