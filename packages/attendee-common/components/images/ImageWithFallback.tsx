import { memo, useState } from 'react';
import { type ImageResizeMode, StyleSheet, View } from 'react-native';
import { FallbackImage } from './FallbackImage';
import type { ImageDisplayStyle } from './ImageDisplayStyle';
import { ImageWithBackground } from './ImageWithBackground';

interface Props {
  url?: string;
  resizeMode?: ImageResizeMode;
  displayStyle?: ImageDisplayStyle;
}

/** An event's cover, or a placeholder where there is none or it can't be loaded. Memoised, as lists draw it. */
export const ImageWithFallback = memo(function ImageWithFallback({ url, resizeMode, displayStyle }: Props) {
  const [failedUrl, setFailedUrl] = useState<string>();
  return (
    <View style={styles.frame}>
      {url && url !== failedUrl ? (
        <ImageWithBackground url={url} resizeMode={resizeMode} onError={() => setFailedUrl(url)} />
      ) : (
        <FallbackImage displayStyle={displayStyle} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { flex: 1, justifyContent: 'center', alignItems: 'center' },
});
