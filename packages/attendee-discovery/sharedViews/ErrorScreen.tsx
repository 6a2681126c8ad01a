import {
  color,
  FailurePicture,
  font,
  useFailureTitle,
  useRetryOnReturn,
  useStableCallback,
  useT,
} from 'attendee-common';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { activatedBy, DarkPillButton } from './DarkPillButton';
import { logRetryAction } from './logRetryAction';

export interface ErrorScreenParams {
  retry?: () => void;
}

interface Props {
  route: { params?: ErrorScreenParams };
  navigation: { goBack(): void };
}

/** For a start that has nothing else to show. What fails to load later says so in its own place: `EventsFailure`. */
export function ErrorScreen({ route, navigation }: Props) {
  const t = useT();
  const message = useFailureTitle();
  const hint = t('Attempts to reload the content');
  const { fontScale } = useWindowDimensions();

  const tryAgain = useStableCallback(() => {
    const retry = route.params?.retry;
    // A link's query can put a text here.
    if (typeof retry === 'function') retry();
    navigation.goBack();
  });
  useRetryOnReturn(true, tryAgain);

  function handleTryAgain() {
    logRetryAction();
    tryAgain();
  }

  return (
    <SafeAreaView
      accessible
      accessibilityRole="alert"
      accessibilityLabel={message}
      {...activatedBy(handleTryAgain, hint)}
      style={styles.screen}
    >
      <FailurePicture accessibilityLabel={message} />
      <View style={[styles.texts, { minHeight: SPACES + LINES * fontScale }]}>
        <Text style={styles.message}>{message}</Text>
        <DarkPillButton
          title={t('Try Again')}
          accessibilityLabel={t('Try again')}
          accessibilityHint={hint}
          onPress={handleTryAgain}
        />
      </View>
    </SafeAreaView>
  );
}

/** What the button and a message of two lines need. The picture gives way to larger type. */
const SPACES = 52;
const LINES = 66;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.background.bgBase },
  texts: { flex: 1, marginTop: 20, alignItems: 'center' },
  message: {
    paddingHorizontal: 16,
    fontFamily: font.family.semiBold,
    fontSize: 16,
    lineHeight: 23,
    textAlign: 'center',
    color: color.text.corefgBase,
  },
});
