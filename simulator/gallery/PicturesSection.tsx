/*
 * Shows icons, avatars and images at each of their named sizes, and an image used as a background.
 * The sizes stand in lists at the top, and every image comes from one drawing that is embedded in
 * a data address. That drawing is percent-encoded, because a bare "#" in its colours would end the
 * address and start a fragment.
 */
import {
  Avatar,
  AvatarBadge,
  AvatarFallbackText,
  AvatarImage,
  Icon,
  Image,
  ImageBackground,
  icons,
  PellucineIcon,
  Text,
} from 'pellucine';
import { Specimen, Specimens } from './Specimens';

/**
 * Constant, like the two lists below, so that the entries keep their literal types and are
 * accepted as size props.
 */
const avatarSizes = ['xs', 'sm', 'md', 'lg', 'xl', '2xl'] as const;
/**
 * Shared by both kinds of icon, so that a size can be compared between them.
 */
const iconSizes = ['2xs', 'xs', 'sm', 'md', 'lg', 'xl'] as const;
/**
 * The drawing is square, 40 by 40, so a size with other proportions has to crop it, stretch it or
 * leave room beside it.
 */
const imageSizes = [
  'square',
  'lgSquare',
  'lgBanner',
  'banner',
  'circle',
  'lgCircle',
  'circleLgBanner',
  'circleBanner',
  'roundedSquare',
  'lgRoundedSquare',
  'roundedLgBanner',
  'roundedBanner',
] as const;

/** Drawn here, so that the page needs no network. */
const picture = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><rect width="40" height="40" fill="#d6cec1"/>
    <circle cx="28" cy="12" r="5" fill="#ff5e30"/><path d="M0 40 14 18l10 14 6-6 10 14z" fill="#37322d"/></svg>`,
  )}`,
};

/**
 * The avatars of the size list have initials text and a badge but no image. The last one has the
 * text and an image together, which shows how the two get along. The size list of images is
 * wrapped in a plain div, so this section runs in a browser only.
 */
export function PicturesSection() {
  return (
    <>
      <Specimens title="Icon">
        {iconSizes.map(size => (
          <Specimen key={size} name={size}>
            <Icon as={icons.Bell} size={size} />
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="Icon without an outline">
        {iconSizes.map(size => (
          <Specimen key={size} name={size}>
            <PellucineIcon as={icons.custom.EventTicket} size={size} color="$primary500" />
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="Avatar">
        {avatarSizes.map(size => (
          <Specimen key={size} name={size}>
            <Avatar size={size}>
              <AvatarFallbackText>Ada Lovelace</AvatarFallbackText>
              <AvatarBadge />
            </Avatar>
          </Specimen>
        ))}
        <Specimen name="with an image">
          <Avatar size="lg">
            <AvatarFallbackText>Ada Lovelace</AvatarFallbackText>
            <AvatarImage source={picture} alt="Ada Lovelace" />
          </Avatar>
        </Specimen>
      </Specimens>
      <Specimens title="Image">
        {imageSizes.map(size => (
          <Specimen key={size} name={size}>
            <div className="shrunk">
              <Image source={picture} size={size} alt="A mountain" />
            </div>
          </Specimen>
        ))}
      </Specimens>
      <Specimens title="Behind other things">
        <Specimen name="ImageBackground">
          <ImageBackground source={picture} w={200} h={100}>
            <Text bold p="$3">
              Tonight
            </Text>
          </ImageBackground>
        </Specimen>
      </Specimens>
    </>
  );
}
