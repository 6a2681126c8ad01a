/*
 * Plays a Lottie animation in a padded box that centres it. The variant picks both the animation
 * and the default side, and a given size replaces only the side.
 */
import { LottiePlayer } from 'attendee-common';
import { StyleSheet, View } from 'react-native';
import { logoTraceAnimation } from './logoTraceAnimation';
import { defaultAnimation, gradientAnimation, inverseAnimation } from './ringAnimations';

export const SpinnerVariant = {
  Default: 'Default',
  Inverse: 'Inverse',
  Gradient: 'Gradient',
  LogoTrace: 'LogoTrace',
} as const;

/**
 * Shares the constant's name, so one import serves as value and as type, and the plain string
 * 'LogoTrace' fits as well.
 */
export type SpinnerVariant = (typeof SpinnerVariant)[keyof typeof SpinnerVariant];

interface Props {
  variant?: SpinnerVariant;
  size?: number | null;
}

export function CustomSpinner({ variant, size }: Props) {
  // Only null and undefined take the default, so a size of 0 stays 0.
  const side = size ?? getDefaultSizeForVariant(variant);
  return (
    <View style={styles.box}>
      <LottiePlayer
        testID="custom-spinner"
        source={getSourceForVariant(variant)}
        style={{ width: side, height: side }}
      />
    </View>
  );
}

const getDefaultSizeForVariant = (variant?: SpinnerVariant) =>
  variant === SpinnerVariant.LogoTrace ? 100 : 36;

function getSourceForVariant(variant?: SpinnerVariant) {
  switch (variant) {
    case SpinnerVariant.Inverse:
      return inverseAnimation;
    case SpinnerVariant.Gradient:
      return gradientAnimation;
    case SpinnerVariant.LogoTrace:
      return logoTraceAnimation;
    // Also serves a spinner without a variant.
    default:
      return defaultAnimation;
  }
}

const styles = StyleSheet.create({
  box: { padding: 16, alignItems: 'center', justifyContent: 'center' },
});
