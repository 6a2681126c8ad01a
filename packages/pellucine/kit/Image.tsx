import type { ComponentPropsWithRef } from 'react';
import { Image as NativeImage, Platform } from 'react-native';
import { styled } from './styled/styled';

interface ImageVariants {
  size?:
    | 'square'
    | 'lgSquare'
    | 'lgBanner'
    | 'banner'
    | 'circle'
    | 'lgCircle'
    | 'circleLgBanner'
    | 'circleBanner'
    | 'roundedSquare'
    | 'lgRoundedSquare'
    | 'roundedLgBanner'
    | 'roundedBanner';
}

export const Image = styled<typeof Picture, ImageVariants>(Picture, 'Image');

/** A picture with an `alt` text is there for screen readers, one without is decoration. */
export function Picture({ alt, ...props }: ComponentPropsWithRef<typeof NativeImage>) {
  // TalkBack reads a named picture also without `accessible`, which would stop it at those within a labelled button.
  const accessible = Platform.OS !== 'android';
  return <NativeImage {...(alt && { accessible, accessibilityLabel: alt })} {...props} />;
}
