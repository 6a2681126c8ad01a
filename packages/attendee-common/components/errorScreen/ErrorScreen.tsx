/*
 * Shows a full page with a header, a picture, a title and a button to try again. What the buttons
 * do comes from the route's params, with the stack's own `goBack` as the fallback for the way
 * back. The title depends on whether the phone is online, and changes while the page is open. A
 * retry is first logged under the name of the stack's first route and then passed to the caller.
 */
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { type IconComponent, icons, Pressable, SafeAreaView, Text } from 'pellucine';
import { StyleSheet, View } from 'react-native';
import { DevTrackerClient } from '../../devTracker/DevTrackerClient';
import { fireAndForget } from '../../devTracker/fireAndForget';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';
import { TOP_BAR_HEIGHT } from '../topNavBar/TopNavBar';
import { FailurePicture } from './FailurePicture';
import { useFailureTitle } from './useFailureTitle';

export interface ErrorScreenParams {
  /** Takes the place of the stack's own way back. */
  back?: () => void;
  /** With it, the screen has a close button. */
  close?: () => void;
  /** Does the failed thing again, and leaves this screen or replaces it. */
  retry?: () => void;
}

interface Props {
  route: { params?: ErrorScreenParams };
  /**
   * Narrowed to the two methods in use, so a plain object with these can stand in for the
   * navigation.
   */
  navigation: Pick<NavigationProp<ParamListBase>, 'goBack' | 'getState'>;
}

/**
 * Shared by all instances of the screen, and created once when the module loads.
 */
const devTracker = new DevTrackerClient();

/** The full-screen failure page that a feature registers as a route of its own stack. */
export function ErrorScreen({ route, navigation }: Props) {
  const t = useT();
  const title = useFailureTitle();
  // A route opened without params still works: back uses the stack, there is no close button, and
  // a retry is just logged.
  const { back, close, retry } = route.params ?? {};

  function tryAgain() {
    // The first route names the feature: in a stack of "Guide" and "Error", that is "Guide". An
    // empty stack gives an empty name.
    const feature = navigation.getState().routes[0]?.name ?? '';
    // Not awaited, so neither a slow nor a failing log can hold up the retry. It comes first
    // because the retry may replace this screen.
    fireAndForget('ErrorScreen', () =>
      devTracker.logAction({ feature, label: 'error_screen_retry_clicked' }),
    );
    retry?.();
  }

  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.header}>
        <HeaderButton
          icon={icons.ChevronLeft}
          label={t('Go back')}
          testID="back-button"
          onPress={() => (back ? back() : navigation.goBack())}
        />
        {close && (
          <HeaderButton icon={icons.X} label={t('Close')} testID="close-button" onPress={() => close()} />
        )}
      </View>
      <FailurePicture testID="error-image" accessible accessibilityLabel={t('Something went wrong')} />
      <Text style={styles.message} fontFamily="$semibold">
        {title}
      </Text>
      <Pressable
        testID="try-again-button"
        accessibilityRole="button"
        accessibilityLabel={t('Try Again')}
        onPress={tryAgain}
        style={styles.button}
        $active-opacity={0.8}
      >
        <Text style={styles.buttonLabel} fontFamily="$semibold">
          {t('Try Again')}
        </Text>
      </Pressable>
    </SafeAreaView>
  );
}

interface HeaderButtonProps {
  icon: IconComponent;
  label: string;
  testID: string;
  onPress: () => void;
}

/**
 * The icon of 20 with a margin of 10 on each side makes 40, and the `hitSlop` of 2 widens the
 * touch area to 44 in both directions.
 */
function HeaderButton({ icon: Icon, label, testID, onPress }: HeaderButtonProps) {
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={2}
      onPress={onPress}
    >
      <Icon size={20} color={color.background.fgBase} style={styles.headerIcon} />
    </Pressable>
  );
}

/**
 * In the header, `space-between` puts back on the left and close on the right; without close, back
 * stays on the left.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', backgroundColor: color.background.bgBase },
  header: {
    width: '100%',
    height: TOP_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 8,
  },
  headerIcon: { margin: 10 },
  message: {
    marginTop: 20,
    paddingHorizontal: 16,
    textAlign: 'center',
    fontSize: 16,
    lineHeight: 23,
  },
  button: {
    marginTop: 16,
    borderRadius: 90,
    paddingHorizontal: 20,
    paddingVertical: 12,
    backgroundColor: color.background.fgBase,
  },
  buttonLabel: { color: color.text.fgInverse, lineHeight: 20 },
});
