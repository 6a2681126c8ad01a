import type { ComponentProps } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { LottiePlayer } from '../../device/LottiePlayer';

/** The animation of a step that explains something. It fills the room that the step leaves; small phones do without. */
export function OnboardingImage({ source }: Pick<ComponentProps<typeof LottiePlayer>, 'source'>) {
  const { width, height } = useWindowDimensions();
  if (height < 650 || width < 320) return null;
  return <LottiePlayer source={source} style={styles.image} testID="onboarding_image" />;
}

const styles = StyleSheet.create({ image: { flex: 1, alignSelf: 'stretch' } });
