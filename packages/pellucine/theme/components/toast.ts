import type { ComponentStyle } from '../ComponentStyle';

export const Toast = {
  base: {
    flexDirection: 'row',
    paddingHorizontal: '$4',
    paddingVertical: '$3',
    borderRadius: '$sm',
    margin: '$3',
  },
  variants: {
    action: {
      error: {
        backgroundColor: '$backgroundLightError',
        borderColor: '$error300',
        _icon: { color: '$error500' },
        _dark: {
          backgroundColor: '$backgroundDarkError',
          borderColor: '$error700',
          _icon: { color: '$error500' },
        },
      },
      warning: {
        backgroundColor: '$backgroundLightWarning',
        borderColor: '$warning300',
        _icon: { color: '$warning500' },
        _dark: {
          backgroundColor: '$backgroundDarkWarning',
          borderColor: '$warning700',
          _icon: { color: '$warning500' },
        },
      },
      success: {
        backgroundColor: '$backgroundLightSuccess',
        borderColor: '$success300',
        _icon: { color: '$success500' },
        _dark: {
          backgroundColor: '$backgroundDarkSuccess',
          borderColor: '$success700',
          _icon: { color: '$warning500' },
        },
      },
      info: {
        backgroundColor: '$backgroundLightInfo',
        borderColor: '$info300',
        _icon: { color: '$info500' },
        _dark: {
          backgroundColor: '$backgroundDarkInfo',
          borderColor: '$info700',
          _icon: { color: '$info500' },
        },
      },
      attention: {
        backgroundColor: '$bgLightBase',
        borderColor: '$secondary300',
        _icon: { color: '$secondary600' },
        _dark: {
          backgroundColor: '$backgroundDarkMuted',
          borderColor: '$secondary700',
          _icon: { color: '$secondary400' },
        },
      },
    },
    variant: {
      solid: {},
      outline: { borderWidth: '$1', backgroundColor: '$white', _dark: { backgroundColor: '$black' } },
      accent: { borderLeftWidth: '$4' },
    },
  },
  defaultProps: { hardShadow: '5', variant: 'solid', action: 'attention' },
} satisfies ComponentStyle;

export const ToastTitle = {
  base: {
    fontFamily: '$medium',
    color: '$textLight900',
    _dark: { color: '$textDark50' },
    props: { size: 'md' },
  },
} satisfies ComponentStyle;

export const ToastDescription = {
  base: { color: '$fgLightBase', _dark: { color: '$fgDarkBase' }, props: { size: 'sm' } },
} satisfies ComponentStyle;
