import { Heading as KitHeading, Text as KitText } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import type { ComponentProps } from 'react';

/** The kit's theme is always light, while these screens follow the device's dark mode. */
export function Text(props: ComponentProps<typeof KitText>) {
  return <KitText color={useSemanticColors().core.foreground.base} {...props} />;
}

export function Heading(props: ComponentProps<typeof KitHeading>) {
  return <KitHeading color={useSemanticColors().core.foreground.base} {...props} />;
}
