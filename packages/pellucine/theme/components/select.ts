/*
 * Styles a select's trigger, input and icon. The trigger carries the sizes and variants and hands
 * the inner parts their share through `_input` and `_icon`. Its variants join the focus colours
 * kept here with the field styles that text inputs also draw on.
 */
import type { ComponentStyle } from '../ComponentStyle';
import { invalidBorder, roundedField, typedText, underlinedField } from './field';

export const Select = {} satisfies ComponentStyle;

const focused = { borderColor: '$primary700' };

/**
 * Shared by the three variants. Its `_dark` has to be merged by hand in each of them, because a
 * later `_dark` in the same object replaces an earlier one completely.
 */
const focusable = {
  ':focus': { ...focused, ':hover': focused },
  _dark: { ':focus': { borderColor: '$primary400' } },
};

/**
 * In `underlined` and `rounded` the field's styles are spread after `focusable`, so they win
 * wherever both name the same key, in light and in dark alike.
 */
export const SelectTrigger = {
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: '$backgroundLight300',
    borderRadius: '$md',
    _input: { paddingVertical: 'auto', paddingHorizontal: '$3' },
    _icon: { color: '$backgroundLight500' },
    ':hover': { borderColor: '$borderLight400' },
    ':focus': { borderColor: '$light700' },
    ':disabled': { opacity: 0.4, ':hover': { borderColor: '$backgroundLight300' } },
    _dark: {
      borderColor: '$borderDark700',
      ':hover': { borderColor: '$borderDark400' },
      ':focus': { borderColor: '$primary400' },
      ':disabled': { ':hover': { borderColor: '$borderDark700' } },
    },
  },
  variants: {
    size: {
      xl: size('$12', '$xl', '$6'),
      lg: size('$11', '$lg', '$5'),
      md: size('$10', '$md', '$4'),
      sm: size('$9', '$sm', '$3.5'),
    },
    variant: {
      outline: {
        ...focusable,
        ':invalid': invalidBorder('$lightDangerActionBase', '$error700'),
        _dark: { ...focusable._dark, ':invalid': invalidBorder('$darkDangerActionBase', '$error400') },
      },
      underlined: {
        ...focusable,
        ...underlinedField,
        _dark: { ...focusable._dark, ...underlinedField._dark },
      },
      rounded: { ...focusable, ...roundedField, _dark: { ...focusable._dark, ...roundedField._dark } },
    },
  },
  defaultProps: { size: 'md', variant: 'outline' },
} satisfies ComponentStyle;

export const SelectInput = {
  base: { ...typedText.base, height: '$full' },
} satisfies ComponentStyle;

export const SelectIcon = {
  base: { marginEnd: 12, props: { size: 'xl', color: 'black', width: 24, height: 24 } },
} satisfies ComponentStyle;

/**
 * `md` becomes a height of `$10`, an input font of `$md` and a square icon of `$4`. Hoisting lets
 * the variants above call this while the module loads.
 */
function size(height: string, fontSize: string, icon: string) {
  return { height, _input: { fontSize }, _icon: { height: icon, width: icon } };
}
