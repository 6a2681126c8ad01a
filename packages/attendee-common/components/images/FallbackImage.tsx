/*
 * Draws a placeholder picked at random from the square or the landscape set, filling the frame its
 * parent gives it. Without a `displayStyle` the landscape set is used.
 */
import { memo, useMemo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { LandscapePlaceholderImageAsset, SquarePlaceholderImageAsset } from '../../assets/placeholderImages';
import { useT } from '../../translations/useT';
import { getRandomPlaceholderImage } from './getRandomPlaceholderImage';
import { ImageDisplayStyle } from './ImageDisplayStyle';

interface Props {
  displayStyle?: ImageDisplayStyle;
}

/** Holds the place of a picture that is missing. Memoised, as lists draw it and its picture is a matter of chance. */
export const FallbackImage = memo(function FallbackImage({ displayStyle }: Props) {
  const t = useT();
  // The pick is kept for as long as the shape stays the same. Without this, a render that `memo`
  // can't prevent, such as one caused by a hook, could swap the picture before the user's eyes.
  const picture = useMemo(
    () =>
      getRandomPlaceholderImage(
        displayStyle === ImageDisplayStyle.Squared
          ? SquarePlaceholderImageAsset
          : LandscapePlaceholderImageAsset,
      ),
    [displayStyle],
  );
  return (
    <View style={styles.frame}>
      <Image
        testID="default-image"
        source={picture}
        resizeMode="contain"
        accessibilityRole="image"
        accessibilityLabel={t('Default image')}
        style={styles.picture}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { flex: 1, width: '100%', height: '100%', borderRadius: 8, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
