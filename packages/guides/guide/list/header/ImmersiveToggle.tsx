/*
 * Draws the small framed picture with a play icon that opens the immersive view, and an empty box
 * for the loading state. Both use the same `box` and `content` styles, so the title beside them
 * gets the same width and breaks alike.
 */
import { useT } from 'attendee-common';
import { Icon, icons, Pressable } from 'pellucine';
import { Image, StyleSheet, View } from 'react-native';
import { CoverMediaType } from '../../../data/model/constants';
import type { CoverMedia } from '../../../data/model/Guide';
import { Colors } from '../../../styles/Colors';
import { Sizes } from '../../../styles/Sizes';
import { Spacing } from '../../../styles/Spacing';
import { GuideListViewTestId } from '../GuideListViewTestId';

/**
 * The size of the content only: the box adds its padding and a border of 1 on each side, so the
 * outer width is 38 plus twice `Spacing.xs`.
 */
export const IMMERSIVE_BUTTON_WIDTH = 36;
export const IMMERSIVE_BUTTON_HEIGHT = 54;

export function ImmersiveToggle({ cover, onPress }: { cover?: CoverMedia; onPress: () => void }) {
  const t = useT();
  const label = t('Immersive view toggle button image', {
    _comment: 'For accessibility purposes: the label of the button that opens the immersive view',
  });
  // An image is its own picture, while other media use their thumbnail. With no cover or no
  // thumbnail this is undefined, and only the icon is drawn.
  const uri = cover?.type === CoverMediaType.IMAGE ? cover.mediaUrl : cover?.thumbnailUrl;
  return (
    <Pressable
      testID={GuideListViewTestId.Jubrel.ToggleView}
      accessibilityRole="imagebutton"
      accessibilityLabel={label}
      style={styles.box}
      onPress={onPress}
    >
      <View style={styles.content}>
        {uri ? <Image source={{ uri }} resizeMode="cover" style={styles.picture} /> : null}
        <View>
          <Icon as={icons.Play} size={20} color={Colors.Text.White} fill={Colors.Text.White} />
        </View>
      </View>
    </Pressable>
  );
}

/** Takes up the same room as the toggle. */
export function ImmersiveToggleSkeleton() {
  return (
    <View style={styles.box}>
      <View style={styles.content} />
    </View>
  );
}

/**
 * The picture has the size of the content and is absolutely positioned, so it fills the box
 * without pushing the icon off centre.
 */
const size = { width: IMMERSIVE_BUTTON_WIDTH, height: IMMERSIVE_BUTTON_HEIGHT };

const styles = StyleSheet.create({
  box: {
    padding: Spacing.xs,
    borderWidth: 1,
    borderColor: Colors.Background.White,
    borderRadius: Sizes.radius.sm,
  },
  content: { ...size, alignItems: 'center', justifyContent: 'center' },
  picture: { ...size, position: 'absolute', borderRadius: Sizes.radius.sm },
});
