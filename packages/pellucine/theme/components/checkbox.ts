import type { ComponentStyle } from '../ComponentStyle';

export const Checkbox = {
  base: { flexDirection: 'row', justifyContent: 'flex-start', alignItems: 'center' },
  variants: {
    size: {
      lg: size('lg', 'md', '$6'),
      md: size('md', 'sm', '$5'),
      sm: size('sm', '2xs', '$4'),
    },
  },
  defaultProps: { size: 'md' },
} satisfies ComponentStyle;

/** Leaves each choice the room that a finger needs. */
export const choiceGroup = { base: { gap: '$6' } } satisfies ComponentStyle;

export const CheckboxGroup = choiceGroup;

const action = { borderColor: '$lightActionBase', backgroundColor: '$lightActionBase' };
const actionDark = { borderColor: '$darkBorderBase', backgroundColor: '$darkActionBase' };
const error = { borderColor: '$error700' };
const errorDark = { borderColor: '$error400' };

export const CheckboxIndicator = {
  base: {
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: '$lightBorderStrong',
    backgroundColor: '$white',
    ':checked': action,
    ':hover': {
      borderColor: '$lightBorderBase',
      backgroundColor: 'white',
      ':checked': {
        ...action,
        ':disabled': { ...action, borderColor: '$lightBorderBase', opacity: 0.4, ':invalid': error },
      },
      ':disabled': { borderColor: '$lightBorderBase', ':invalid': error },
      ':invalid': error,
    },
    ':active': { ':checked': { ...action, borderColor: '$lightBorderBase' } },
    ':invalid': error,
    ':disabled': { opacity: 0.4 },
    _dark: {
      borderColor: '$darkBorderStrong',
      backgroundColor: 'transparent',
      ':checked': actionDark,
      ':hover': {
        borderColor: '$darkBorderBase',
        backgroundColor: 'transparent',
        ':checked': { ...actionDark, ':disabled': { ...actionDark, opacity: 0.4, ':invalid': errorDark } },
        ':disabled': { borderColor: '$darkBorderBase', ':invalid': errorDark },
        ':invalid': errorDark,
      },
      ':active': { ':checked': actionDark },
      ':invalid': errorDark,
      ':disabled': { opacity: 0.4 },
    },
  },
} satisfies ComponentStyle;

export const CheckboxIcon = {
  base: {
    ':checked': { color: '$bgLightBase' },
    ':disabled': { opacity: 1 },
    _dark: { ':checked': { color: '$bgDarkBase' }, ':disabled': { opacity: 0.4 } },
  },
} satisfies ComponentStyle;

const labelDark = { color: '$fgDarkBase' };

export const CheckboxLabel = {
  base: {
    color: '$fgLightBase',
    ':disabled': { opacity: 0.4 },
    _dark: { color: 'white', ':checked': labelDark, ':hover': labelDark, ':active': labelDark },
  },
} satisfies ComponentStyle;

function size(text: string, icon: string, box: string) {
  return {
    _text: { props: { size: text } },
    _icon: { props: { size: icon } },
    _indicator: { borderWidth: 1, height: box, width: box },
  };
}
