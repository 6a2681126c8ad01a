import type { ComponentStyle } from '../ComponentStyle';
import { gaps } from './gaps';

const onAction = {
  _text: { color: '$lightActionContent', _dark: { color: '$lightActionBase' } },
  _icon: { color: '$lightActionContent', _dark: { color: '$lightActionBase' } },
  _spinner: {
    props: { color: '$lightActionContent' },
    _dark: { props: { color: '$lightActionBase' } },
  },
};

const solidPressed = {
  backgroundColor: '$lightActionPress',
  borderColor: '$lightActionPress',
  _dark: { backgroundColor: '$lightInverseActionPress', borderColor: '$lightInverseActionPress' },
};

const outlinePressed = { backgroundColor: '$lightActionPressFill', borderWidth: '$2' };

const linkPressed = { backgroundColor: '$lightActionPressFill' };

/** `action` is accepted and changes nothing: every button has the one action colour. */
export const Button = {
  base: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: '$round',
    backgroundColor: '$lightActionBase',
    ':disabled': { opacity: 0.4 },
    ...onAction,
    _text: { ...onAction._text, fontFamily: '$medium' },
  },
  variants: {
    variant: {
      solid: {
        backgroundColor: '$lightActionBase',
        borderColor: '$lightActionBase',
        _dark: { backgroundColor: '$lightInverseBase', borderColor: '$lightInverseBase' },
        _icon: { fontFamily: '$bold' },
        ':hover': solidPressed,
        ':active': solidPressed,
        ':disabled': { backgroundColor: '$lightActionBase' },
      },
      outline: {
        backgroundColor: 'transparent',
        borderWidth: '$1',
        _text: { color: '$lightActionBase', fontFamily: '$medium' },
        _icon: { color: '$lightActionBase' },
        _spinner: { props: { color: '$lightActionBase' } },
        ':hover': { ...outlinePressed, _dark: { backgroundColor: '$backgroundDark900' } },
        ':active': { ...outlinePressed, _dark: { backgroundColor: 'transparent' } },
        _dark: { backgroundColor: 'transparent' },
      },
      link: {
        backgroundColor: 'transparent',
        _text: { color: '$lightActionBase' },
        _icon: { color: '$lightActionBase' },
        _spinner: { props: { color: '$lightActionBase' } },
        ':hover': linkPressed,
        ':active': linkPressed,
      },
    },
    size: {
      sm: size('$sm', 'sm', 'sm'),
      md: size('$md', 'md', 'md'),
      lg: size('$lg', 'md', 'lg'),
      xl: size('$xl', 'lg', 'xl'),
    },
  },
  compoundVariants: [],
  defaultProps: { size: 'md', variant: 'solid', action: 'primary' },
} satisfies ComponentStyle;

function size(padding: string, icon: string, text: string) {
  return {
    paddingHorizontal: padding,
    paddingVertical: padding,
    _icon: { props: { size: icon } },
    _text: { props: { size: text, fontFamily: '$medium' } },
  };
}

export const ButtonGroup = {
  base: { flexDirection: 'row' },
  variants: {
    size: {
      sm: { _button: { props: { size: 'sm' } } },
      md: { _button: { props: { size: 'md' } } },
      lg: { _button: { props: { size: 'lg' } } },
      xl: { _button: { props: { size: 'xl' } } },
    },
    space: gaps,
    isAttached: { true: { gap: 0 } },
  },
  defaultProps: { size: 'md', space: 'sm' },
} satisfies ComponentStyle;

export const ButtonGroupHSpacer = { base: { flexDirection: 'row' } } satisfies ComponentStyle;

export const ButtonGroupVSpacer = { base: { flexDirection: 'column' } } satisfies ComponentStyle;

export const ButtonIcon = { base: { props: { size: 'md' } } } satisfies ComponentStyle;

export const ButtonSpinner = { base: { props: { size: 'small' } } } satisfies ComponentStyle;

export const ButtonText = {
  base: { flexShrink: 1, textAlign: 'center', props: { size: 'md' } },
} satisfies ComponentStyle;
