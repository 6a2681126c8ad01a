import { useState } from 'react';
import { Image, type ImageProps, type ImageSourcePropType } from 'react-native';
import { hasNetworkWoken, isUserAway, networkIsAwake } from '../../device/userReturn';
import { fireAndForget } from '../../devTracker/fireAndForget';
import { useRetryOnReturn } from '../../navigation/useRetryOnReturn';
import { repeatIfCutOff } from '../../requests/repeatIfCutOff';
import { useT } from '../../translations/useT';
import { FallbackImage } from './FallbackImage';
import type { ImageDisplayStyle } from './ImageDisplayStyle';

interface Props extends Omit<ImageProps, 'onError' | 'source'> {
  source: ImageSourcePropType;
  displayStyle?: ImageDisplayStyle;
}

/**
 * A picture that gives way to a placeholder when it can't be loaded. It is tried again when the user or the network is
 * back, and another source at once.
 */
export function CoverImage(props: Props) {
  return <Attempt key={imageKey(props.source)} {...props} />;
}

function Attempt(props: Props) {
  const t = useT();
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return <LostImage {...props} onFound={() => setHasFailed(false)} />;

  const { displayStyle, ...image } = props;
  return (
    <Image
      accessibilityRole="image"
      accessibilityLabel={t('Event cover image', {
        _context: 'For accessibility purposes: label for the event image',
      })}
      {...image}
      onError={() => {
        setHasFailed(true);
        // Cut off when the user left the app, it fails only after their return.
        if (!isUserAway() && !hasNetworkWoken()) networkIsAwake().then(() => setHasFailed(false));
      }}
    />
  );
}

/** Keeps the placeholder until the picture has come. */
function LostImage({ source, displayStyle, onFound }: Props & { onFound: () => void }) {
  const load = () => repeatIfCutOff(() => Image.prefetch(imageKey(source) ?? '')).then(onFound);
  useRetryOnReturn(true, () => fireAndForget('loadLostImage', load));
  return <FallbackImage displayStyle={displayStyle} />;
}

/** Tells pictures apart by their URL: callers make a new `source` object on each render. */
export function imageKey(source: ImageSourcePropType) {
  return typeof source === 'object' && 'uri' in source ? source.uri : JSON.stringify(source);
}
