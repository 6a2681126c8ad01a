import { DotLottieReact } from '@lottiefiles/dotlottie-react';
import { StyleSheet, View } from 'react-native';
import type { LottiePlayerProps } from './LottiePlayer';

/** What `LottiePlayer.tsx` describes, in a browser, whose player takes no style of a view. */
export function LottiePlayer({ source, style, testID }: LottiePlayerProps) {
  return (
    <View style={style} testID={testID}>
      {/* As on a phone, the size comes from the style alone and not from the drawing. */}
      <View style={StyleSheet.absoluteFill}>
        <DotLottieReact data={JSON.stringify(source)} autoplay loop renderConfig={{ autoResize: true }} />
      </View>
    </View>
  );
}
