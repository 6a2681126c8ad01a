import type { ComponentStyle } from '../ComponentStyle';

export const Fab = {
  base: {
    position: 'absolute',
    zIndex: 20,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    padding: 16,
    borderRadius: '$full',
    backgroundColor: '$primary500',
    _text: { color: '$textLight50', fontFamily: '$regular', _dark: { color: '$textDark50' } },
    _icon: { color: '$textLight50', _dark: { color: '$textDark0' } },
    ':hover': { backgroundColor: '$primary600', _icon: { color: '$textLight0' } },
    ':active': { backgroundColor: '$primary700', _icon: { color: '$textLight0' } },
    ':disabled': { opacity: 0.4 },
    _dark: {
      backgroundColor: '$primary400',
      ':hover': { backgroundColor: '$primary500', _icon: { color: '$textDark0' } },
      ':active': { backgroundColor: '$primary600', _icon: { color: '$textDark0' } },
      ':disabled': { opacity: 0.4 },
    },
  },
  variants: {
    size: {
      sm: size('$2.5', '$sm', 'sm'),
      md: size('$3', '$md', 'md'),
      lg: size('$4', '$lg', 'md'),
    },
    placement: {
      'top right': { top: '$4', right: '$4' },
      'top left': { top: '$4', left: '$4' },
      'bottom right': { bottom: '$4', right: '$4' },
      'bottom left': { bottom: '$4', left: '$4' },
      'top center': { top: '$4', alignSelf: 'center' },
      'bottom center': { bottom: '$4', alignSelf: 'center' },
    },
  },
  defaultProps: { placement: 'bottom right', size: 'md', hardShadow: '2' },
} satisfies ComponentStyle;

export const FabLabel = { base: { props: { size: 'md' } } } satisfies ComponentStyle;

export const FabIcon = { base: { props: { size: 'md' } } } satisfies ComponentStyle;

function size(padding: string, fontSize: string, icon: string) {
  return {
    paddingHorizontal: padding,
    paddingVertical: padding,
    _text: { fontSize },
    _icon: { props: { size: icon } },
  };
}
