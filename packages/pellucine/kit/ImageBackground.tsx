import type { ReactNode } from 'react';
import { Image, type ImageProps, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { styled } from './styled/styled';

interface Props extends Omit<ImageProps, 'style' | 'children'> {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const ImageBackground = styled(PictureBehind, 'ImageBackground');

/** A box with a picture behind its content. */
function PictureBehind({ style, children, ...picture }: Props) {
  // Otherwise a picture that knows its own size would keep it.
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return (
    <View accessibilityIgnoresInvertColors style={style}>
      <Image {...picture} style={[StyleSheet.absoluteFill, { width, height }]} />
      {children}
    </View>
  );
}
