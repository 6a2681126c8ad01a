import { useState } from 'react';
import { type ImageProps, Text, type TextProps, View } from 'react-native';
import { Picture } from './Image';
import { createScope, styled } from './styled/styled';
import type { TextVariants } from './Text';

const AvatarScope = createScope();

export const Avatar = styled<typeof View, { size?: 'xs' | 'sm' | 'md' | 'lg' | 'xl' | '2xl' }>(
  View,
  'Avatar',
  {
    scope: AvatarScope,
  },
);

/** Lies over the fallback text once it has loaded. */
export const AvatarImage = styled(Portrait, 'AvatarImage', { part: [AvatarScope, '_image'] });

/** Takes a name and shows its initials. */
export const AvatarFallbackText = styled<typeof Initials, TextVariants>(Initials, 'AvatarFallbackText', {
  on: 'Text',
  part: [AvatarScope, '_text'],
});

export const AvatarBadge = styled(View, 'AvatarBadge', { part: [AvatarScope, '_badge'] });

function Portrait({ onError, ...props }: ImageProps) {
  const [failed, setFailed] = useState<ImageProps['source']>();
  if (failed !== undefined && failed === props.source) return null;
  return (
    <Picture
      // On iOS, a picture shows its former source until the new one has loaded: somebody else's face in a reused row.
      key={JSON.stringify(props.source)}
      {...props}
      onError={event => {
        setFailed(props.source);
        onError?.(event);
      }}
    />
  );
}

function Initials({ children, ...props }: TextProps) {
  return (
    // The circle doesn't grow with the system's text size.
    <Text numberOfLines={1} allowFontScaling={false} {...props}>
      {typeof children === 'string' ? initialsOf(children) : children}
    </Text>
  );
}

/** The first letters of the first two words; a text that already is initials stays as it is written. */
export function initialsOf(name: string) {
  const words = name.trim().split(/\s+/);
  if (words.every(word => [...word].length <= 1)) return name;
  return words
    .slice(0, 2)
    .map(word => [...word][0])
    .join('');
}
