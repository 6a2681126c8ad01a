/*
 * Draws a cover image of a given size with the children on top. The image is positioned
 * absolutely, so it takes no room and the children are laid out from the card's top edge; they
 * come after it in the tree, which puts them in front.
 */
import { useT } from 'attendee-common';
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { guideLabels } from '../guide/guideLabels';
import { Colors } from '../styles/Colors';
import { Sizes } from '../styles/Sizes';

interface Props {
  backgroundImage: string;
  width: number;
  height: number;
  testID?: string;
  children?: ReactNode;
}

export function FullBleedCard({ backgroundImage, width, height, testID, children }: Props) {
  const t = useT();
  return (
    <View testID={testID} style={{ width, height }}>
      <Image
        accessibilityRole="image"
        accessibilityLabel={guideLabels.cover(t)}
        source={{ uri: backgroundImage }}
        resizeMode="cover"
        style={[styles.cover, { width, height }]}
      />
      {children}
    </View>
  );
}

/**
 * The background colour fills the card's area until the image has loaded.
 */
const styles = StyleSheet.create({
  cover: { position: 'absolute', borderRadius: Sizes.radius.md, backgroundColor: Colors.Background.Skeleton },
});
