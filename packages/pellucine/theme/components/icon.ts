import type { ComponentStyle } from '../ComponentStyle';

/** Every icon part of the kit takes its size names from here. */
export const BaseIcon = {
  base: { color: '$backgroundLight800', _dark: { color: '$backgroundDark400' } },
  variants: {
    size: {
      '2xs': box(16),
      xs: box(18),
      sm: box(20),
      md: box(22),
      lg: box(24),
      xl: box(26),
    },
  },
} satisfies ComponentStyle;

export const Icon = { base: { props: { size: 'md' } } } satisfies ComponentStyle;

function box(size: number) {
  return { height: size, width: size, props: { size } };
}
