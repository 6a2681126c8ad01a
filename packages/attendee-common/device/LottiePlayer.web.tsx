import { DotLottieReact } from '@lottiefiles/dotlottie-react';
import { View } from 'react-native';
import type { LottiePlayerProps } from './LottiePlayer';

/** What `LottiePlayer.tsx` describes, in a browser, whose player takes no style of a view. */
export function LottiePlayer({ source, style, testID }: LottiePlayerProps) {
  return (
    <View style={style} testID={testID}>
      <DotLottieReact data={JSON.stringify(source)} autoplay loop />
    </View>
  );
}
