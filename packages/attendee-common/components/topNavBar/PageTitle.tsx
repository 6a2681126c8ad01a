import { Text } from 'pellucine';
import type { ComponentProps } from 'react';

/** The large title of a page. */
export const PageTitle = (props: ComponentProps<typeof Text>) => (
  <Text accessibilityRole="header" size="2xl" fontFamily="$medium" $android-fontFamily="$bold" {...props} />
);
