/*
 * Holds the default look of an accordion and its parts as plain data. `Accordion` sets the text
 * and icon colours of its parts through part rules, with variants for size and for a filled or
 * unfilled box, while the other entries hold mostly layout. `satisfies` checks each one against
 * `ComponentStyle` and keeps its exact type.
 */
import type { ComponentStyle } from '../ComponentStyle';

export const Accordion = {
  base: {
    width: '$full',
    _icon: { color: '$textLight900', _dark: { color: '$textDark50' } },
    _titleText: { color: '$textLight900', _dark: { color: '$textDark50' } },
    _contentText: { color: '$textLight700', _dark: { color: '$textDark200' } },
  },
  variants: {
    size: { sm: size('$sm'), md: size('$md'), lg: size('$lg') },
    variant: {
      filled: {
        backgroundColor: '$white',
        _item: { backgroundColor: '$backgroundLight0' },
        shadowColor: '$backgroundLight900',
        shadowOffset: { width: 0, height: 3 },
        shadowRadius: 8,
        shadowOpacity: 0.2,
        elevation: 10,
        _dark: { backgroundColor: 'transparent', _item: { backgroundColor: '$backgroundDark950' } },
      },
      unfilled: {
        shadowColor: 'transparent',
        shadowOffset: { width: 0, height: 0 },
        _item: { backgroundColor: 'transparent', _dark: { backgroundColor: 'transparent' } },
      },
    },
  },
  defaultProps: { theme: 'light', size: 'md', variant: 'filled' },
} satisfies ComponentStyle;

export const AccordionItem = { base: { width: '$full' } } satisfies ComponentStyle;

export const AccordionHeader = { base: { width: '$full' } } satisfies ComponentStyle;

export const AccordionTrigger = {
  base: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    width: '$full',
    minHeight: '$11',
    paddingHorizontal: '$4',
    paddingVertical: '$3',
    ':disabled': { opacity: 0.4 },
  },
} satisfies ComponentStyle;

/**
 * Takes the width that is left in the trigger's row.
 */
export const AccordionTitleText = { base: { flex: 1, textAlign: 'left' } } satisfies ComponentStyle;

/**
 * `props` reaches the component itself and is no style. No size variant above changes the icon, so
 * it stays `md` in a large accordion too.
 */
export const AccordionIcon = { base: { props: { size: 'md' } } } satisfies ComponentStyle;

/**
 * The same horizontal padding as the trigger, which lines the content up with the title.
 */
export const AccordionContent = {
  base: { paddingHorizontal: '$4', paddingTop: '$1', paddingBottom: '$4' },
} satisfies ComponentStyle;

export const AccordionContentText = {} satisfies ComponentStyle;

/**
 * Title and content differ only in the font: `$sm` gives both that font size and line height.
 */
function size(name: string) {
  return {
    _titleText: { fontSize: name, lineHeight: name, fontFamily: '$bold' },
    _contentText: { fontSize: name, lineHeight: name, fontFamily: '$regular' },
  };
}
