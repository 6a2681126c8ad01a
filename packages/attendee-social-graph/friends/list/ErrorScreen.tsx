/*
 * Fills a tab whose data failed to load, with a picture, a title and a button to try again. It is
 * given no error and doesn't load anything itself: the title comes from `useFailureTitle`, and the
 * loading is left to the caller's `retry`.
 */
import { useFailureTitle, useT } from 'attendee-common';
import { Button, ButtonText, Heading, Image, SafeAreaView, ScrollView } from 'pellucine';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { logAction, trackEvent } from '../../telemetry/telemetry';
import { errorPicture } from '../images/pictures';

export function ErrorScreen({ retry }: { retry: () => void }) {
  const t = useT();
  const title = useFailureTitle();
  // Caps the picture's height at the window's width. From a basis of 80 it grows into the free
  // space, up to 390 in a window 390 wide.
  const { width } = useWindowDimensions();

  // Counts once for each mount, not for each render.
  useEffect(() => {
    trackEvent({ action: HEAP_EVENTS.ERROR_SCREEN_SHOWN });
  }, []);

  function tryAgain() {
    console.log('Logging retry action: Social Graph');
    logAction('error_screen_retry_clicked');
    // Comes last, since the caller may take this screen away as soon as it loads again.
    retry();
  }

  return (
    <SafeAreaView edges={['bottom']} flex={1}>
      <ScrollView alwaysBounceVertical={false} contentContainerStyle={styles.content}>
        {/* Smaller where the phone or the type leaves less room. */}
        <Image
          source={errorPicture}
          alt="something went wrong"
          resizeMode="contain"
          w="$full"
          maxHeight={width}
          flexBasis={80}
          flexGrow={1}
        />
        <Heading size="md" textAlign="center">
          {title}
        </Heading>
        <Button px="$6" onPress={tryAgain}>
          <ButtonText>{t('Try Again')}</ButtonText>
        </Button>
      </ScrollView>
    </SafeAreaView>
  );
}

/**
 * `flexGrow` stretches short content over the whole height, so that it can be centred, and still
 * lets tall content scroll.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 12, paddingBottom: 32 },
});
