/*
 * Renders the summary and the list of friends under one provider, with the request for them
 * mocked. `show` sets the mocked answer before it renders, and the tests then compare the texts or
 * open and close the list. The last test leaves the provider out and expects an error.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { EventFriendsProvider } from './EventFriendsProvider';
import { FriendsAttendingEventList } from './FriendsAttendingEventList';
import { FriendsAttendingEventSummary } from './FriendsAttendingEventSummary';
import { getFriendsAttendingEvent } from './getFriendsAttendingEvent';

jest.mock('./getFriendsAttendingEvent', () => ({ getFriendsAttendingEvent: jest.fn() }));

/**
 * The order matters, as `show` takes the first names. They cover stray spaces, a single word,
 * lower case and more than two words: ' Cher ' becomes 'C ' and 'ana maria lópez' becomes 'A M'.
 */
const names = ['Lena Fischer', ' Cher ', 'ana maria lópez', 'Kenji', 'Priya van den Berg'];

async function show(
  listed: number,
  total: number,
  props: ComponentProps<typeof FriendsAttendingEventSummary> = {},
) {
  const friends = names.slice(0, listed).map(name => ({ name }));
  jest.mocked(getFriendsAttendingEvent).mockResolvedValue({ friends, total });
  render(
    <EventFriendsProvider eventId="1">
      <FriendsAttendingEventSummary {...props} />
      <FriendsAttendingEventList />
    </EventFriendsProvider>,
  );
  // Lets the mocked answer arrive and render before the caller looks at the screen.
  await act(() => jest.advanceTimersByTimeAsync(10));
}

/** The texts of the summary, from left to right. */
const texts = () => screen.queryAllByText(/./).map(text => text.props.children);

// Each row holds the named friends, the total, the props and the expected texts. Of 5 friends with
// the "more" label, two keep their initials and 5 - 2 = 3 gives '3 +'. Nothing shows if no friend
// is named or the total is 0.
it.each([
  [1, 1, {}, ['L F', '1 friend going']],
  [2, 7, { isPastEvent: true }, ['L F', 'C ', '7 friends went']],
  [3, 3, { moreFriendsLabelEnabled: true }, ['L F', 'C ', 'A M', '3 friends going']],
  [5, 5, { moreFriendsLabelEnabled: true }, ['3 +', 'L F', 'C ', '5 friends going']],
  [5, 5, {}, ['L F', 'C ', 'A M', '5 friends going']],
  [2, 2, { disableTotalFriendsLabel: true }, ['L F', 'C ']],
  [2, 0, {}, []],
  [0, 4, {}, []],
])('sums up %i named friends of %i with %j', async (listed, total, props, expected) => {
  await show(listed, total, props);
  expect(texts()).toEqual(expected);
});

it('opens the list of all friends, and closes it again', async () => {
  await show(5, 5, { disableTotalFriendsLabel: true });
  // The summary has initials only, so a full name can come from nowhere but the opened list.
  expect(screen.queryByText('Kenji')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '5 friends going' }));
  expect(screen.getByText('Kenji')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.queryByText('Kenji')).toBeNull();
});

it('needs a provider', () => {
  // React logs an error thrown while rendering; this keeps it out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<FriendsAttendingEventSummary />)).toThrow('No event friends context found');
});
