import { useState } from 'react';
import { SquarePlaceholderImageAsset } from '../../assets/placeholderImages';
import type { FocalPoint } from './cropAround';
import { getRandomPlaceholderImage } from './getRandomPlaceholderImage';
import { ImageDisplayStyle } from './ImageDisplayStyle';
import { ImageWithFocalPoint } from './ImageWithFocalPoint';

export interface EventPicture {
  /** Without it a placeholder is shown, the same for as long as the picture is there. */
  imageUrl?: string;
  focalPoint?: FocalPoint;
  aspectRatio?: number;
}

interface Props extends EventPicture {
  size: number;
}

/** The square that small cards and toasts show of an event's picture. */
export function SquarePicture({ size, imageUrl, focalPoint, aspectRatio }: Props) {
  const [placeholder] = useState(() => getRandomPlaceholderImage(SquarePlaceholderImageAsset));
  return (
    <ImageWithFocalPoint
      source={imageUrl ? { uri: imageUrl } : placeholder}
      containerWidth={size}
      containerHeight={size}
      focalPoint={focalPoint}
      aspectRatio={imageUrl ? aspectRatio : 1}
      displayStyle={ImageDisplayStyle.Squared}
    />
  );
}
