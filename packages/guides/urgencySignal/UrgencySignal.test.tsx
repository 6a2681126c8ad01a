/*
 * Tests that each signal is shown with its own text and background, and that an unknown one is
 * refused.
 */
import { screen } from '@testing-library/react-native';
import { type ScreenText, t } from 'attendee-common';
import { renderInRoot } from 'attendee-common/testing';
import { convertSignalData, type Signal } from './convertSignalData';
import { UrgencySignal } from './UrgencySignal';

// Each row gives the signal, its text and its background. The text is matched in its normal case,
// because the capitals come from the style alone.
it.each<[Signal, string, string]>([
  ['popular', 'Popular', '#D8FFD8'],
  ['new', 'New', '#FFFFFF'],
  ['early_bird', 'Early Bird', '#CEFF58'],
  ['few_tickets', 'Few Tickets Left', '#CEFF58'],
  ['going_fast', 'Going Fast', '#CEFF58'],
  ['sales_end_soon', 'Sales End Soon', '#D8FFD8'],
  ['New Events', 'New Events', '#FFFFFF'],
])('shows %p as a pill', async (status, text, backgroundColor) => {
  await renderInRoot(<UrgencySignal status={status} fontSize={9} testID="pill" />);
  expect(screen.getByTestId('pill')).toHaveTextContent(text);
  expect(screen.getByTestId('pill')).toHaveStyle({ backgroundColor });
});

// The cast is needed since the type excludes such a value, which can still turn up at run time.
it('refuses a signal that it does not know', () => {
  expect(() => convertSignalData('sold_out' as Signal, t as ScreenText)).toThrow(
    'Invalid urgency signal: sold_out',
  );
});
