/*
 * Duration and easing for a scroll movement that settles slowly.
 */
import { Easing } from 'react-native';

export const Timing = {
  scrollMovementDuration: 800,
  easing: { curveB: Easing.bezier(0, 0, 0.1, 1) },
};
