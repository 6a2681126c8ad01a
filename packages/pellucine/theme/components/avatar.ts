import type { ComponentStyle } from '../ComponentStyle';

export const Avatar = {
  base: {
    justifyContent: 'center',
    alignItems: 'center',
    position: 'relative',
    borderRadius: '$full',
    backgroundColor: '$bgLightInverseBase',
  },
  variants: {
    size: {
      xs: size('$6', '$2', '2xs'),
      sm: size('$8', '$2', 'xs'),
      md: size('$12', '$3', 'md'),
      lg: size('$16', '$4', 'xl'),
      xl: size('$24', '$6', '3xl'),
      '2xl': size('$32', '$8', '5xl'),
    },
  },
  defaultProps: { size: 'md' },
} satisfies ComponentStyle;

export const AvatarImage = {
  base: {
    position: 'absolute',
    width: '$full',
    height: '$full',
    borderRadius: '$full',
    // The dark circle below would shine through at the rim.
    transform: [{ scale: 1.03 }],
  },
} satisfies ComponentStyle;

export const AvatarFallbackText = {
  base: {
    color: '$fgLightInverseBase',
    fontFamily: '$semibold',
    overflow: 'hidden',
    textTransform: 'uppercase',
    props: { size: 'xl' },
  },
} satisfies ComponentStyle;

export const AvatarBadge = {
  base: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: '$full',
    backgroundColor: '$success500',
  },
} satisfies ComponentStyle;

/** The first avatar lies on top, each next one half hidden behind it. */
export const AvatarGroup = {
  base: { flexDirection: 'row-reverse', _avatar: { marginLeft: -10 } },
} satisfies ComponentStyle;

function size(box: string, badge: string, text: string) {
  return {
    width: box,
    height: box,
    _image: { width: '$full', height: '$full' },
    _badge: { width: badge, height: badge },
    _text: { props: { size: text } },
  };
}
