/*
 * Styles a radio, its group, icon, indicator and label. The size chosen on `Radio` is spread over
 * its parts through the `_text`, `_icon` and `_indicator` entries that `size` builds. The states
 * are nested objects, so a combination such as hovered and checked has an entry of its own, and
 * `_dark` repeats the nesting with the dark colours.
 */
import type { ComponentStyle } from '../ComponentStyle';
import { choiceGroup } from './checkbox';

/**
 * `size` is called while the module loads, above its declaration. That works because function
 * declarations are hoisted; an arrow function in a `const` would throw here.
 */
export const Radio = {
  base: { flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'center' },
  variants: {
    size: {
      lg: size('lg', 'md', { padding: 2, height: '$5', width: '$5' }),
      md: size('md', 'sm', { height: '$4', width: '$4' }),
      sm: size('sm', '2xs', { padding: 1, height: '$3', width: '$3' }),
    },
  },
  defaultProps: { size: 'md' },
} satisfies ComponentStyle;

export const RadioGroup = choiceGroup;

/**
 * Repeated for hovered and disabled radios, so that the icon stays transparent whichever of those
 * entries applies.
 */
const hidden = { color: 'transparent' };

/** The fill of the indicator shows that a radio is checked, not the icon. */
export const RadioIcon = {
  base: {
    borderRadius: '$full',
    ':checked': hidden,
    ':hover': { ':checked': { ...hidden, ':disabled': hidden } },
    _dark: {
      ':checked': { ...hidden, ':disabled': hidden },
      ':hover': { ':checked': { ...hidden, ':disabled': hidden } },
    },
  },
} satisfies ComponentStyle;

/**
 * Hovering names a transparent background of its own, so the checked fill has to be given again
 * inside `:hover`. A new fill for checked radios must be changed in both places.
 */
export const RadioIndicator = {
  base: {
    justifyContent: 'center',
    alignItems: 'center',
    backgroundColor: 'transparent',
    borderRadius: 999,
    ':checked': { backgroundColor: '$lightActionBase' },
    ':hover': {
      borderColor: '$bgLightRaised',
      backgroundColor: 'transparent',
      ':checked': { backgroundColor: '$lightActionBase', borderColor: '$lightBorderStrong' },
      ':invalid': { borderColor: '$error700' },
      ':disabled': {
        borderColor: '$lightBorderStrong',
        opacity: 0.4,
        ':invalid': { borderColor: '$error400', opacity: 0.4 },
      },
    },
    ':active': { backgroundColor: '$bgLightRaised', borderColor: '$lightBorderStrong' },
    ':invalid': { borderColor: '$error700' },
    ':disabled': {
      opacity: 0.4,
      ':checked': { borderColor: '$lightActionBase', backgroundColor: 'black' },
      ':invalid': { borderColor: '$error400' },
    },
    _dark: {
      borderColor: '$bgDarkRaised',
      backgroundColor: '$darkActionBase',
      ':checked': { borderColor: '$darkBorderStrong' },
      ':hover': {
        borderColor: '$bgDarkRaised',
        backgroundColor: 'transparent',
        ':checked': { backgroundColor: '$darkActionBase', borderColor: '$darkBorderStrong' },
        ':invalid': { borderColor: '$error400' },
        ':disabled': {
          borderColor: '$darkBorderStrong',
          opacity: 0.4,
          ':invalid': { borderColor: '$error400' },
          ':checked': { backgroundColor: 'transparent', borderColor: '$darkBorderStrong' },
        },
      },
      ':active': { backgroundColor: 'transparent', borderColor: '$bgDarkRaised' },
      ':invalid': { borderColor: '$error400' },
    },
  },
} satisfies ComponentStyle;

/**
 * Spread where a nested state joins it and used as the same object elsewhere, so nothing may write
 * to it.
 */
const touched = { color: '$textLight900' };
const touchedDark = { color: '$textDark100' };

/**
 * Under `:hover`, the entry for disabled is `$textLight600`, but the one for checked and disabled
 * goes back to `$textLight900`.
 */
export const RadioLabel = {
  base: {
    color: '$fgLightBase',
    ':checked': { color: '$fgLightBase' },
    ':hover': {
      ...touched,
      ':disabled': { color: '$textLight600' },
      ':checked': { ...touched, ':disabled': touched },
    },
    ':active': { ...touched, ':checked': touched },
    ':disabled': { opacity: 0.4 },
    _dark: {
      color: '$fgDarkBase',
      ':checked': { color: '$fgDarkBase' },
      ':hover': {
        ...touchedDark,
        ':disabled': { color: '$textDark400' },
        ':checked': { ...touchedDark, ':disabled': touchedDark },
      },
      ':active': { ...touchedDark, ':checked': touchedDark },
    },
  },
} satisfies ComponentStyle;

/**
 * For example, `lg` gives text of size `lg`, an icon one step smaller at `md`, and an indicator
 * with a padding of 2 and sides of `$5`.
 */
function size(text: string, icon: string, indicator: Record<string, unknown>) {
  return { _text: { props: { size: text } }, _icon: { props: { size: icon } }, _indicator: indicator };
}
