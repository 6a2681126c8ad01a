/*
 * Builds two families of shadows, each from a small function called while the module loads. Both
 * set the `shadow` properties along with `elevation`, which Android draws its shadows from.
 */
import type { ComponentStyle, StyleRules } from './ComponentStyle';

/** Variants that every component takes beside its own. */
export const globalStyle = {
  variants: {
    hardShadow: {
      1: hard([-2, 2], 0.5),
      2: hard([0, 3], 0.5),
      3: hard([2, 2], 0.5),
      4: hard([0, -3], 0.5),
      5: hard([0, 3], 0.2),
    },
    softShadow: {
      1: soft(10, undefined, { elevation: 5, shadowOpacity: 0.05 }),
      2: soft(20, 3, { elevation: 10, shadowOpacity: 0.1 }),
      3: soft(30, 4, { elevation: 15, shadowOpacity: 0.15 }),
      4: soft(40, 10, { elevation: 20, shadowOpacity: 0.2 }),
    },
  },
} satisfies ComponentStyle;

function hard([width, height]: [number, number], shadowOpacity: number): StyleRules {
  return {
    shadowColor: '$backgroundLight900',
    shadowOffset: { width, height },
    shadowRadius: 8,
    shadowOpacity,
    elevation: 10,
  };
}

/**
 * Level 3 has a radius of 30 and an elevation of 4, but 15 on Android. Level 1 passes `undefined`
 * and so gets no general elevation; a 0 would be kept.
 */
function soft(shadowRadius: number, elevation: number | undefined, onAndroid: StyleRules): StyleRules {
  return {
    shadowColor: '$backgroundLight900',
    shadowOffset: { width: 0, height: 0 },
    shadowRadius,
    shadowOpacity: 0.1,
    ...(elevation !== undefined && { elevation }),
    _android: { shadowColor: '$backgroundLight500', ...onAndroid },
  };
}
