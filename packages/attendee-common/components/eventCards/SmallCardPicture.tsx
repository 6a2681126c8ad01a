/*
 * Shows an event's picture as a square of 88, or a random placeholder if there is no URL.
 */
import { useState } from 'react';
import { SquarePlaceholderImageAsset } from '../../assets/placeholderImages';
import type { FocalPoint } from '../images/cropAround';
import { getRandomPlaceholderImage } from '../images/getRandomPlaceholderImage';
import { ImageDisplayStyle } from '../images/ImageDisplayStyle';
import { ImageWithFocalPoint } from '../images/ImageWithFocalPoint';

interface Props {
  imageUrl?: string;
  focalPoint?: FocalPoint;
  aspectRatio?: number;
}

/**
 * The placeholder is drawn once per mount, so a re-render doesn't swap it. It is square and
 * therefore gets a ratio of 1, whatever the caller passed. A real picture without a known ratio
 * counts as twice as wide as high.
 */
export function SmallCardPicture({ imageUrl, focalPoint = center, aspectRatio = 2 }: Props) {
  const [placeholder] = useState(() => getRandomPlaceholderImage(SquarePlaceholderImageAsset));
  return (
    <ImageWithFocalPoint
      source={imageUrl ? { uri: imageUrl } : placeholder}
      containerWidth={88}
      containerHeight={88}
      focalPoint={focalPoint}
      aspectRatio={imageUrl ? aspectRatio : 1}
      displayStyle={ImageDisplayStyle.Squared}
    />
  );
}

const center = { x: 0.5, y: 0.5 };
