import type { ComponentStyle } from '../ComponentStyle';
import { statusActions } from './status';

export const Alert = {
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: '$2',
    padding: '$3',
    borderRadius: '$md',
  },
  variants: {
    action: statusActions,
    variant: {
      solid: {},
      outline: { borderWidth: '$1', backgroundColor: '$white', _dark: { backgroundColor: '$black' } },
      accent: { borderLeftWidth: '$4' },
    },
  },
  defaultProps: { action: 'info', variant: 'solid' },
} satisfies ComponentStyle;

export const AlertIcon = { base: { props: { size: 'md' } } } satisfies ComponentStyle;

export const AlertText = {
  base: { flexShrink: 1, fontFamily: '$regular', props: { size: 'md' } },
} satisfies ComponentStyle;
