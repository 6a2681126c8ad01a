/*
 * Draws the square at the start of a suggestion row, as a picture or as an icon. Events go to
 * `SquarePicture`, which gets the focal point and aspect ratio, unless the default icon is
 * requested. Other types show a round image, or their icon when there is no image URL.
 */
import { color, type FocalPoint, SquarePicture } from 'attendee-common';
import { icons, PellucineIcon } from 'pellucine';
import { Image, StyleSheet, View } from 'react-native';
import { AutocompleteItemType } from './AutocompleteItemType';
import { BOX_SIZE, rowStyles } from './rowStyles';

export interface Picture {
  imageUrl?: string | null;
  focalPoint?: FocalPoint | null;
  aspectRatio?: number | null;
  /** Events only. Without it, an event that has no image shows a placeholder pattern. */
  shouldUseDefaultIcon?: boolean;
}

interface Props extends Picture {
  type: AutocompleteItemType;
}

export function ImageOrIconBox({ type, imageUrl, focalPoint, aspectRatio, shouldUseDefaultIcon }: Props) {
  // Focal point, aspect ratio and `shouldUseDefaultIcon` have no effect on this branch.
  if (type !== AutocompleteItemType.EVENT) {
    if (!imageUrl) return <IconBox type={type} />;
    return (
      <Image
        aria-hidden
        source={{ uri: imageUrl }}
        resizeMode="cover"
        style={[rowStyles.box, styles.round]}
      />
    );
  }
  // Checked before the image, so with this flag an event shows the icon even if it has an
  // `imageUrl`.
  if (shouldUseDefaultIcon) return <IconBox type={type} />;
  return (
    <SquarePicture
      size={BOX_SIZE}
      imageUrl={imageUrl ?? undefined}
      focalPoint={focalPoint ?? undefined}
      aspectRatio={aspectRatio ?? undefined}
    />
  );
}

function IconBox({ type }: { type: AutocompleteItemType }) {
  return (
    <View style={[rowStyles.box, type === AutocompleteItemType.EVENT ? styles.event : styles.round]}>
      <PellucineIcon as={ICONS[type]} size="md" color={color.text.corefgBase} aria-hidden />
    </View>
  );
}

/**
 * Looked up by the value of `AutocompleteItemType`, so a new type needs an entry with the same
 * key.
 */
const ICONS = {
  event: icons.custom.Event,
  category: icons.custom.ViewGridDense,
  organizer: icons.custom.PersonOrganizer,
  venue: icons.custom.MapPinDot,
  artist: icons.custom.SymbolTrendingUp,
};

/**
 * Half of the 48-point box gives a radius of 24, which makes a circle. Events keep a square with
 * rounded corners.
 */
const styles = StyleSheet.create({
  event: { borderRadius: 9, backgroundColor: '#E9F7C3' },
  round: { borderRadius: BOX_SIZE / 2, backgroundColor: color.background.brandCoolGrayLight },
});
