import type { ComponentStyle } from '../ComponentStyle';
import { statusActions } from './status';

export const Badge = {
  base: {
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: '$md',
    padding: '$xs',
    shadowColor: '#a1a1a1ba',
    shadowOffset: { width: 0, height: 0 },
    shadowOpacity: 0.65,
    shadowRadius: 3,
    elevation: 5,
    ':disabled': { opacity: 0.5 },
  },
  variants: {
    action: statusActions,
    variant: { solid: {}, outline: { borderWidth: '$1' } },
    size: {
      sm: { _icon: { props: { size: 14 } }, _text: { props: { fontSize: 10 } } },
      md: { _icon: { props: { size: 16 } }, _text: { props: { fontSize: 12 } } },
      lg: { _icon: { props: { size: 20 } }, _text: { props: { fontSize: 14 } } },
    },
  },
  defaultProps: { action: 'info', variant: 'solid', size: 'md' },
} satisfies ComponentStyle;

export const BadgeIcon = { base: { marginEnd: '$1', props: { size: 'md' } } } satisfies ComponentStyle;

export const BadgeText = { base: { fontFamily: '$semibold' } } satisfies ComponentStyle;
