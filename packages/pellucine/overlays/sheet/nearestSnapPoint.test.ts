/*
 * Pins where a released sheet settles for a given position and velocity.
 */
import { nearestSnapPoint } from './nearestSnapPoint';

// The flick down aims at 0.1 + 0.004 * 150 = 0.7, nearer to 1 than to 0.
test.each([
  ['a short drag springs back', 0.3, 0, [0], 0],
  ['a long one closes', 0.6, 0, [0], 1],
  ['a flick down closes', 0.1, 0.004, [0], 1],
  ['a flick up takes it back', 0.6, -0.002, [0], 0],
  ['between two heights the nearer one wins', 0.4, 0, [0.5, 0], 0.5],
  ['a flick up from the lower leads to the higher', 0.4, -0.002, [0.5, 0], 0],
])('%s', (_, position, velocity, snapPoints, snapPoint) => {
  expect(nearestSnapPoint(position, velocity, snapPoints)).toBe(snapPoint);
});
