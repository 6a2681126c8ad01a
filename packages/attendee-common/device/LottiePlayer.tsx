import LottieView, { type AnimationObject } from 'lottie-react-native';
import type { StyleProp, ViewStyle } from 'react-native';

export interface LottiePlayerProps {
  /** The animation's document, as its file holds it. */
  source: AnimationObject;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** Plays an animation over and over, as large as it fits into its place. */
export function LottiePlayer({ source, style, testID }: LottiePlayerProps) {
  return <LottieView source={source} autoPlay loop resizeMode="contain" style={style} testID={testID} />;
}
