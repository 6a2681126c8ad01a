import { useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';
import { useT } from '../../translations/useT';
import { FallbackImage } from './FallbackImage';
import type { ImageDisplayStyle } from './ImageDisplayStyle';

interface Props extends Omit<ImageProps, 'onError' | 'source'> {
  source: ImageSourcePropType;
  displayStyle?: ImageDisplayStyle;
}

/** A picture that gives way to a placeholder when it can't be loaded. Another source is tried anew. */
export function CoverImage(props: Props) {
  return <Attempt key={imageKey(props.source)} {...props} />;
}

function Attempt({ displayStyle, ...image }: Props) {
  const t = useT();
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <FallbackImage displayStyle={displayStyle} />;
  return (
    <Image
      accessibilityRole="image"
      accessibilityLabel={t('Event cover image', {
        _context: 'For accessibility purposes: label for the event image',
      })}
      {...image}
      onError={() => setHasFailed(true)}
    />
  );
}

/** Tells pictures apart by what they show: callers write the record of an address anew for each drawing. */
export function imageKey(source: ImageSourcePropType) {
  return typeof source === 'object' && 'uri' in source ? source.uri : JSON.stringify(source);
}
