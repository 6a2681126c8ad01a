/*
 * Styles the switch mostly through `props`, since the colours of its track and thumb are props of
 * the native component and not styles. Borders and opacity stay ordinary styles, and each state
 * overrides just the part that it changes.
 */
import type { ComponentStyle } from '../ComponentStyle';

/**
 * Keyed by the switch's value: `false` colours the track when off, `true` when on. The light
 * states share this object, while the dark ones bring pairs of their own.
 */
const trackColor = { false: '$bgLightRaised', true: '$lightActionBase' };

/**
 * The border has no width until the switch is invalid, when it becomes 2 wide and red. The sizes
 * scale the drawing by 0.75 or 1.25; a transform leaves the space taken up in the layout as it
 * was.
 */
export const Switch = {
  base: {
    // Not among the props: those win over the style of every state.
    borderColor: 'transparent',
    borderRadius: 12,
    borderWidth: 0,
    props: {
      trackColor,
      thumbColor: '$bgLightRaised',
      activeThumbColor: '$lightActionBase',
      ios_backgroundColor: '$lightBorderBase',
    },
    ':checked': {
      props: {
        trackColor,
        thumbColor: '$fgLightInverseBase',
        activeThumbColor: '$fgLightInverseBase',
        ios_backgroundColor: '$bgLightRaised',
      },
    },
    ':hover': {
      props: { trackColor, ios_backgroundColor: '$bgLightRaised' },
      ':invalid': { props: { trackColor } },
    },
    ':invalid': { borderColor: '$error700', borderRadius: 12, borderWidth: 2 },
    ':disabled': {
      opacity: 0.4,
      borderColor: '$lightBorderStrong',
      ':hover': { props: { trackColor } },
    },
    _dark: {
      props: {
        trackColor: { false: '$bgDarkRaised', true: '$lightActionBase' },
        thumbColor: '$backgroundDark0',
        activeThumbColor: '$backgroundDark0',
      },
      ':hover': {
        props: {
          trackColor: { false: '$backgroundDark600', true: '$primary600' },
          ios_backgroundColor: '$backgroundLight400',
        },
        ':invalid': { props: { trackColor: { false: '$backgroundDark700', true: '$primary600' } } },
      },
      ':invalid': { borderColor: '$error400', borderRadius: 12, borderWidth: 2 },
      ':disabled': {
        opacity: 0.4,
        ':hover': { props: { trackColor: { false: '$backgroundDark700', true: '$primary500' } } },
      },
    },
  },
  variants: {
    size: {
      sm: { transform: [{ scale: 0.75 }] },
      md: {},
      lg: { transform: [{ scale: 1.25 }] },
    },
  },
  defaultProps: { size: 'md' },
} satisfies ComponentStyle;
