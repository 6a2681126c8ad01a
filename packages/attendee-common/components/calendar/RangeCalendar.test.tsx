/*
 * Presses days and month arrows on a rendered calendar and checks the range it reports, the month
 * it shows and the days it marks. `Picker` plays the parent: it holds the range in state and
 * copies it to `chosen` on each render, where the tests read it.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { renderInRoot } from '../../testing';
import type { DayRange } from './DayRange';
import { RangeCalendar } from './RangeCalendar';

let chosen: DayRange;

function Picker({ initial = {} }: { initial?: DayRange }) {
  const [range, setRange] = useState(initial);
  chosen = range;
  return <RangeCalendar range={range} onChange={setRange} minDay="2027-05-08" />;
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Finds a day by its spoken name. The fixed "th" fits the days pressed here, but would miss the
 * 1st, 22nd or 31st.
 */
const pressMay = (day: number) => press(new RegExp(`May ${day}th, 2027`));

// A third press starts anew because the range already has an end. The 7th lies before `minDay`, so
// its press changes nothing.
it.each([
  [[10], { start: '2027-05-10' }],
  [[10, 12], { start: '2027-05-10', end: '2027-05-12' }],
  [[12, 10], { start: '2027-05-10', end: '2027-05-12' }],
  [[8, 8], { start: '2027-05-08', end: '2027-05-08' }],
  [[10, 12, 20], { start: '2027-05-20' }],
  [[7], {}],
])('turns presses on %j May into %j', async (days, range) => {
  await renderInRoot(<Picker />);
  for (const day of days) pressMay(day);
  expect(chosen).toEqual(range);
});

it('opens on the month of the range and marks its days across months', async () => {
  await renderInRoot(<Picker initial={{ start: '2027-06-29', end: '2027-07-01' }} />);
  expect(screen.getByText('June 2027')).toBeOnTheScreen();
  // June shows the 29th and 30th; 1 July appears after the move, since days of other months are
  // hidden.
  expect(screen.getAllByRole('button', { selected: true })).toHaveLength(2);
  press('Next month');
  expect(screen.getByRole('button', { selected: true })).toHaveAccessibleName('Thursday, July 1st, 2027');
});

it("has each day's circle before it is filled, or Android would forget the radius", async () => {
  await renderInRoot(<Picker />);
  const circles = screen
    .UNSAFE_getAllByType(View)
    .filter(({ props }) => StyleSheet.flatten(props.style)?.borderRadius);
  // A `collapsable` of false keeps Android from dropping the view. May has 31 days, hence 31
  // circles.
  expect(circles.map(({ props }) => props.collapsable)).toEqual(Array(31).fill(false));
});

it('does not go back before the month of the first day', async () => {
  await renderInRoot(<Picker />);
  press('Next month');
  press('Previous month');
  // May is in view again by now, so this press meets a disabled button.
  press('Previous month');
  expect(screen.getByText('May 2027')).toBeOnTheScreen();
});
