/*
 * Renders a text as a heading for screen readers, with its level taken from `as`.
 */
import type { ComponentPropsWithRef } from 'react';
import { Text } from 'react-native';
import { styled } from './styled/styled';
import type { TextVariants } from './Text';

interface HeadingVariants extends Omit<TextVariants, 'size' | 'highlight'> {
  size?: 'xs' | 'sm' | 'md' | 'lg' | 'xl' | '2xl' | '3xl' | '4xl' | '5xl';
}

export const Heading = styled<typeof HeadingText, HeadingVariants>(HeadingText, 'Heading');

/** The theme names the level that goes with each size. */
function HeadingText({
  as = 'h4',
  ...props
}: ComponentPropsWithRef<typeof Text> & { as?: `h${1 | 2 | 3 | 4 | 5 | 6}` }) {
  // The digit after the "h" is the level: "h4", the default, gives 4. The props come last, so a
  // caller can override role and level.
  return <Text accessibilityRole="header" aria-level={Number(as.slice(1))} {...props} />;
}
