/*
 * Drives the date picker through the real filter modal: the tests press buttons, then check the
 * screen, the home screen's `eventSearchState` and the tracked events. Each test starts at noon on
 * December 15, 2024, which fixes what counts as today and as a past day. Later days are reached by
 * leaving the app and returning after some time.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { leaveApp, pass, returnToApp } from 'attendee-common/testing';
import { trackedEvents } from '../../testing';
import { button, checkbox, home, isModalOpen, openFilters, press, radio } from '../testing';

const DAY = 24 * 60 * 60 * 1000;

// Months count from 0, so 11 is December. The date is built in local time, so it is the 15th in
// whatever time zone the tests run.
beforeEach(() => jest.setSystemTime(new Date(2024, 11, 15, 12)));
// Sends what a test has tracked, so that the next one doesn't find it in its batch.
afterEach(() => pass(11_000));

/**
 * Fits only numbers that end in "th", such as 14 to 20 and 25. The 21st, 22nd and 23rd would not
 * be found.
 */
const day = (number: number) => screen.getByRole('button', { name: new RegExp(`December ${number}th`) });
/**
 * Start first, then end. An end that isn't set reads as an empty string.
 */
const fields = () => ['start', 'end'].map(end => screen.getByTestId(`${end}-date-text`).props.children);
const openOnRange = (from: string, to: string) =>
  openFilters({ dates: 'choose_a_date', date_range: { from, to } });

it('saves a range once it has both ends', async () => {
  await openFilters();
  await press(button('Choose a date'));
  // The start field falls back to today, although nothing is picked yet. That is why the reset
  // button is still disabled.
  expect(fields()).toEqual(['Dec 15, 2024', '']);
  expect(day(14)).toBeDisabled();
  expect(button('Reset selected dates')).toBeDisabled();

  // One end is enough for a reset, but not for saving.
  await press(day(17));
  expect(button('Save date range')).toBeDisabled();
  expect(button('Reset selected dates')).toBeEnabled();
  await press(day(20));
  expect(fields()).toEqual(['Dec 17, 2024', 'Dec 20, 2024']);

  await press(button('Save date range'));
  expect(radio('December 17 - December 20')).toBeChecked();
  await press(button('Apply filters'));
  expect(home.eventSearchState).toMatchObject({
    dates: 'choose_a_date',
    date_range: { from: '2024-12-17', to: '2024-12-20' },
  });
  // The label contains the text form of `Date` objects at local midnight, so the expected value is
  // built the same way rather than written out.
  expect(await trackedEvents('CustomSaveDate')).toMatchObject([
    { category: 'search', label: `startDate: ${new Date(2024, 11, 17)}, endDate: ${new Date(2024, 11, 20)}` },
  ]);
});

// The clock moves on to December 16. The start field's fallback and the first day on offer both
// have to follow.
it('offers no past day after a night', async () => {
  await openFilters();
  await press(button('Choose a date'));
  leaveApp();
  await returnToApp(DAY);
  expect(fields()).toEqual(['Dec 16, 2024', '']);
  expect(day(15)).toBeDisabled();
  expect(day(16)).toBeEnabled();
});

describe('days that are over when the user comes back', () => {
  beforeEach(async () => {
    await openFilters();
    await press(checkbox('Music'));
    await press(button('Choose a date'));
    await press(day(17));
    await press(day(20));
  });

  // Counts from the current time, so calls add up: 5 days and then 1 lead from December 15 to
  // December 21.
  async function returnAfterDays(days: number) {
    leaveApp();
    await returnToApp(days * DAY);
  }

  // On December 20 the range still holds, since its last day counts. On the 21st the selection
  // falls back to any date, while the category tick stays and is applied.
  it('are not applied any more, unlike the other ticks', async () => {
    await press(button('Save date range'));
    await returnAfterDays(5);
    expect(radio('December 17 - December 20')).toBeChecked();
    await returnAfterDays(1);
    expect(radio('Any date')).toBeChecked();
    await press(button('Apply filters'));
    const { dates, date_range, tags } = home.eventSearchState;
    expect([dates, date_range, tags]).toEqual(['current_future', undefined, ['QuorviaCategory/103']]);
  });

  // The same limit applies to a range that was picked but not saved: it survives the 20th and is
  // gone on the 21st.
  it("can't be saved any more", async () => {
    await returnAfterDays(5);
    expect(button('Save date range')).toBeEnabled();
    await returnAfterDays(1);
    expect(fields()).toEqual(['Dec 21, 2024', '']);
    expect(button('Save date range')).toBeDisabled();
  });
});

// The second case has the same day at both ends. The end field repeats it, but the radio label
// names it once.
it.each([
  ['2024-12-20', 'Dec 20, 2024', 'December 17 - December 20'],
  ['2024-12-17', 'Dec 17, 2024', 'December 17'],
])('opens on a stored range until %s and saves it again', async (to, endText, label) => {
  await openOnRange('2024-12-17', to);
  await press(button('Edit date range'));
  expect(fields()).toEqual(['Dec 17, 2024', endText]);
  expect(day(17)).toBeSelected();
  await press(button('Save date range'));
  expect(radio(label)).toBeChecked();
});

it.each(['Save date range', 'Go back to the previous screen'])(
  'keeps the panel and its ticks after a double press on "%s"',
  async name => {
    await openOnRange('2024-12-17', '2024-12-20');
    await press(checkbox('Music'));
    await press(button('Edit date range'));
    const leave = button(name);
    // Both presses share one `act`, so the second one comes before the screen has rendered the
    // result of the first. If it closed the modal, the "Music" tick, which is not applied yet,
    // would be lost with it.
    act(() => {
      fireEvent.press(leave);
      fireEvent.press(leave);
    });
    await pass();
    expect(checkbox('Music')).toBeChecked();
  },
);

// A reset takes effect at once and needs no save, so the back button doesn't bring the stored
// range back.
it('keeps a reset after going back', async () => {
  await openOnRange('2024-12-17', '2024-12-20');
  await press(button('Edit date range'));
  await press(button('Reset selected dates'));
  expect(fields()).toEqual(['Dec 15, 2024', '']);
  expect(day(17)).not.toBeSelected();
  await press(button('Go back to the previous screen'));
  expect(radio('Any date')).toBeChecked();
});

// December 18 lies between the two picked days, so its selection shows that the calendar draws the
// whole range. The fields and the save button ignore that leftover choice until the user picks
// again.
it('shows an unsaved choice again in the calendar only', async () => {
  await openFilters({ dates: 'today' });
  await press(button('Choose a date'));
  await press(day(17));
  await press(day(20));
  await press(button('Go back to the previous screen'));
  expect(radio('Today')).toBeChecked();

  await press(button('Choose a date'));
  expect(day(18)).toBeSelected();
  expect(fields()).toEqual(['Dec 15, 2024', '']);
  expect(button('Save date range')).toBeDisabled();
});

// The second visit opens on the stored range again, which replaces the abandoned 25th as what the
// calendar last showed. After the switch to "Today" the calendar therefore shows December 17 to
// 20.
it('shows the stored range that the panel has given up, not an earlier choice', async () => {
  await openOnRange('2024-12-17', '2024-12-20');
  await press(button('Edit date range'));
  await press(day(25));
  await press(button('Go back to the previous screen'));
  await press(button('Edit date range'));
  await press(button('Go back to the previous screen'));
  await press(radio('Today'));
  await press(button('Choose a date'));
  expect(day(18)).toBeSelected();
  expect(day(25)).not.toBeSelected();
});

// The filter panel's reset has to clear the calendar's memory too, not just the saved selection.
it("shows no old range after the panel's reset", async () => {
  await openFilters();
  await press(button('Choose a date'));
  await press(day(17));
  await press(day(20));
  await press(button('Save date range'));
  await press(button('Reset'));
  await press(button('Choose a date'));
  expect(day(18)).not.toBeSelected();
});

it('gives up the range for another date option', async () => {
  await openOnRange('2024-12-17', '2024-12-20');
  await press(radio('Tomorrow'));
  expect(screen.queryByText(/December/)).toBeNull();
  await press(button('Choose a date'));
  expect(fields()).toEqual(['Dec 15, 2024', '']);
});

// `toBe` compares identity, so the search state must be the very same object, not an equal copy.
// The parameter turns the event's category from "search" into "home-feed".
it('closes the whole modal on Close', async () => {
  await openFilters({}, 'isActiveSearch=false');
  const before = home.eventSearchState;
  await press(radio('Today'));
  await press(button('Choose a date'));
  await press(button('Close the date picker'));
  expect(isModalOpen()).toBe(false);
  expect(home.eventSearchState).toBe(before);
  expect(await trackedEvents('CustomBackToFilters')).toMatchObject([{ category: 'home-feed' }]);
});
