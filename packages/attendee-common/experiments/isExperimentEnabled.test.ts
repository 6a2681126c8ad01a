/*
 * Text counts in any letter case, and the truthy text 'false' reads as off.
 */
import { isExperimentEnabled } from './isExperimentEnabled';

it.each([
  [true, true],
  ['True', true],
  ['false', false],
  [false, false],
  [undefined, false],
])('reads an experiment with enabled: %p as %p', (enabled, expected) => {
  expect(isExperimentEnabled({ enabled })).toBe(expected);
});
