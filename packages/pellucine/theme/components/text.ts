/*
 * Styles running text, headings and links. Text and headings share the same on-off variants and
 * the rule for bold italics, but each has its own scale of sizes, and only text can be
 * highlighted.
 */
import type { ComponentStyle } from '../ComponentStyle';

/**
 * Each switch has an entry for `true` alone, so `false` adds nothing.
 */
const switches = {
  isTruncated: { true: { props: { numberOfLines: 1, ellipsizeMode: 'tail' } } },
  bold: { true: { fontFamily: '$bold' } },
  underline: { true: { textDecorationLine: 'underline' } },
  strikeThrough: { true: { textDecorationLine: 'line-through' } },
  sub: { true: { fontSize: '$xs', lineHeight: '$xs' } },
  italic: { true: { fontFamily: '$italic' } },
};

/**
 * Bold and italic each set `fontFamily`, and only one value can hold, so the two together need a
 * face that is both. This rule must win over the two single ones.
 */
const boldAndItalic = { when: { bold: true, italic: true }, rules: { fontFamily: '$boldItalic' } };

export const Text = {
  base: {
    color: '$fgLightBase',
    fontFamily: '$regular',
    letterSpacing: '$md',
    _dark: { color: '$fgDarkBase' },
  },
  variants: {
    size: {
      '2xs': { fontSize: '$2xs', lineHeight: '$2xs' },
      xs: { fontSize: '$xs', lineHeight: '$sm' },
      sm: { fontSize: '$sm', lineHeight: '$sm' },
      md: { fontSize: '$md' },
      lg: { fontSize: '$lg', lineHeight: '$xl' },
      xl: { fontSize: '$xl', lineHeight: '$xl' },
      '2xl': { fontSize: '$2xl', lineHeight: '$2xl' },
      '3xl': { fontSize: '$3xl', lineHeight: '$3xl' },
      '4xl': { fontSize: '$4xl', lineHeight: '$4xl' },
      '5xl': { fontSize: '$5xl', lineHeight: '$6xl' },
      '6xl': { fontSize: '$6xl', lineHeight: '$7xl' },
    },
    ...switches,
    highlight: { true: { backgroundColor: '$yellow500' } },
  },
  compoundVariants: [boldAndItalic],
  defaultProps: { size: 'md' },
} satisfies ComponentStyle;

/**
 * The names run one step behind the font sizes: a heading of size `lg` gets `$xl` and is an `h4`.
 * Nine sizes share the six heading levels of HTML, so the three largest are all `h1` and the two
 * smallest both `h6`.
 */
export const Heading = {
  base: {
    color: '$fgLightBase',
    fontFamily: '$bold',
    letterSpacing: '$sm',
    marginVertical: 0,
    _dark: { color: '$fgDarkBase' },
  },
  variants: {
    size: {
      '5xl': { fontSize: '$6xl', lineHeight: '$7xl', props: { as: 'h1' } },
      '4xl': { fontSize: '$5xl', lineHeight: '$6xl', props: { as: 'h1' } },
      '3xl': { fontSize: '$4xl', lineHeight: '$5xl', props: { as: 'h1' } },
      '2xl': { fontSize: '$3xl', lineHeight: '$3xl', props: { as: 'h2' } },
      xl: { fontSize: '$2xl', lineHeight: '$3xl', props: { as: 'h3' } },
      lg: { fontSize: '$xl', lineHeight: '$2xl', props: { as: 'h4' } },
      md: { fontSize: '$lg', lineHeight: '$lg', props: { as: 'h5' } },
      sm: { fontSize: '$md', lineHeight: '$lg', props: { as: 'h6' } },
      xs: { fontSize: '$sm', lineHeight: '$xs', props: { as: 'h6' } },
    },
    ...switches,
  },
  compoundVariants: [boldAndItalic],
  defaultProps: { size: 'lg' },
} satisfies ComponentStyle;

/**
 * The opacity sits on the link as a whole, so it dims whatever the link contains; the colours
 * belong to the text.
 */
export const Link = { base: { ':disabled': { opacity: 0.4 } } } satisfies ComponentStyle;

export const LinkText = {
  base: {
    color: '$lightActionBase',
    textDecorationLine: 'underline',
    ':hover': { color: '$lightActionPress' },
    ':active': { color: '$lightActionPress' },
  },
} satisfies ComponentStyle;
