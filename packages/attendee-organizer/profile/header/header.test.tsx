/*
 * Checks how counts are shortened, and that the row leaves out figures that are small or empty.
 */
import { render, screen } from '@testing-library/react-native';
import { OrganizerProfileStats } from './OrganizerProfileStats';
import { toStatString } from './toStatString';

// Rounding follows the binary value: 1.15 is stored a little below itself and gives "1.1K", while
// 1.25 is an exact tie and goes up to "1.3K".
it.each([
  [undefined, undefined],
  [9, undefined],
  [10, '10'],
  [999, '999'],
  [1_000, '1K'],
  [1_099, '1K'],
  [1_150, '1.1K'],
  [1_250, '1.3K'],
  [2_450, '2.5K'],
  [9_951, '10.0K'],
  [10_050, '10K'],
  [998_950, '999.0K'],
  [5_000_000, '999K'],
])('writes a count of %s as %s', (count, text) => {
  expect(toStatString(count)).toBe(text);
});

it('leaves out the figures that say little', () => {
  render(<OrganizerProfileStats numFollowers={57} numEvents={9} hostingTime="" />);
  screen.getByText('57');
  expect(screen.queryByText('Events')).toBeNull();
  expect(screen.queryByText('Hosting')).toBeNull();
});
