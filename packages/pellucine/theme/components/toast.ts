/*
 * Styles a toast with its title and description. The action picks the colours, built by `status`
 * for light and dark, and the variant decides how much of them shows as a border or a background.
 */
import type { ComponentStyle } from '../ComponentStyle';
import { status } from './status';

/**
 * The actions pass no `text`, so they yield no `_text` entry, and the title and description bring
 * their own colours. The border colour comes from the action but shows only with a width:
 * `outline` sets one all around, `accent` one on the left, and `solid` none. `outline` also names
 * its own background, which has to win over the action's.
 */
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
      error: status({
        background: ['$backgroundLightError', '$backgroundDarkError'],
        border: ['$error300', '$error700'],
        icon: ['$error500', '$error500'],
      }),
      warning: status({
        background: ['$backgroundLightWarning', '$backgroundDarkWarning'],
        border: ['$warning300', '$warning700'],
        icon: ['$warning500', '$warning500'],
      }),
      success: status({
        background: ['$backgroundLightSuccess', '$backgroundDarkSuccess'],
        border: ['$success300', '$success700'],
        icon: ['$success500', '$warning500'],
      }),
      info: status({
        background: ['$backgroundLightInfo', '$backgroundDarkInfo'],
        border: ['$info300', '$info700'],
        icon: ['$info500', '$info500'],
      }),
      attention: status({
        background: ['$bgLightBase', '$backgroundDarkMuted'],
        border: ['$secondary300', '$secondary700'],
        icon: ['$secondary600', '$secondary400'],
      }),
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
