import { useLineLimit } from 'attendee-common';
import { Heading as KitHeading, Text as KitText } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import type { ComponentProps } from 'react';

/*
 * The kit's theme is always light, while these screens follow the device's dark mode. `isTruncated` holds a text to
 * one line, except at larger type.
 */

export function Text({ isTruncated, ...props }: ComponentProps<typeof KitText>) {
  const line = useLineLimit(1);
  return (
    <KitText
      color={useSemanticColors().core.foreground.base}
      numberOfLines={isTruncated ? line : undefined}
      {...props}
    />
  );
}

export function Heading({ isTruncated, ...props }: ComponentProps<typeof KitHeading>) {
  const line = useLineLimit(1);
  return (
    <KitHeading
      color={useSemanticColors().core.foreground.base}
      numberOfLines={isTruncated ? line : undefined}
      {...props}
    />
  );
}
