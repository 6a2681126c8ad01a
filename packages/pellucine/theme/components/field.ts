import type { StyleRules } from '../ComponentStyle';

/** Rules that a state keeps while the field is hovered, focused or disabled as well. */
function alsoWhile(rules: StyleRules) {
  return {
    ':hover': rules,
    ':focus': { ...rules, ':hover': rules },
    ':disabled': { ':hover': rules },
  };
}

export function invalidBorder(color: string, whileTouched = color) {
  return { borderColor: color, ...alsoWhile({ borderColor: whileTouched }) };
}

export const underlinedField = {
  borderWidth: 0,
  borderBottomWidth: '$1',
  borderRadius: 0,
  _input: { paddingHorizontal: '$0' },
  ':invalid': {
    borderBottomWidth: 2,
    borderBottomColor: '$error700',
    ...alsoWhile({ borderBottomColor: '$error700' }),
  },
  _dark: {
    ':invalid': { borderColor: '$error400', ...alsoWhile({ borderBottomColor: '$error400' }) },
  },
};

export const roundedField = {
  borderRadius: 999,
  _input: { paddingHorizontal: '$4' },
  ':invalid': invalidBorder('$error700'),
  _dark: { ':invalid': invalidBorder('$error400') },
};

/** Typed text: the text sizes without their line heights, which cut letters in a native text field. */
export const typedText = {
  base: {
    flexGrow: 1,
    flexShrink: 1,
    minWidth: 0,
    color: '$fgLightBase',
    fontFamily: '$regular',
    props: { placeholderTextColor: '$fgLightMuted', selectionColor: '$lightActionBase' },
  },
  variants: {
    size: {
      '2xs': { fontSize: '$2xs' },
      xs: { fontSize: '$xs' },
      sm: { fontSize: '$sm' },
      md: { fontSize: '$md' },
      lg: { fontSize: '$lg' },
      xl: { fontSize: '$xl' },
      '2xl': { fontSize: '$2xl' },
    },
  },
  defaultProps: { size: 'md' },
};
