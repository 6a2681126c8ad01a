/*
 * Drives the report flow from the search results to the record that reaches the native bridge. The
 * helpers open the results, choose the report item in the menu of the first ad and read the
 * recorded bridge calls. The tests then check the sent fields, the hidden ad, the guidelines link
 * and the place of the button above the keyboard.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { DeviceEventEmitter, Dimensions, Linking, StyleSheet } from 'react-native';
import { host } from 'simulator/host';
import { openDiscover } from '../../testing';
import { isValidEmail } from './isValidEmail';

const AD_OPTIONS = 'More options for promoted content';

/**
 * Several ads can carry the same label, so the first match is pressed. Without a match
 * `getAllByRole` throws, which fails the test at the right step.
 */
async function press(role: string, name: string) {
  const [first] = screen.getAllByRole(role, { name });
  if (first) fireEvent.press(first);
  await pass(500);
}

/**
 * Returns the number of ads before the report, so that a test can expect one fewer afterwards.
 */
async function reportFirstAd() {
  await openDiscover({ isSearchResults: 'true', locationSlug: 'ny--new-york', query: 'jazz' });
  await pass();
  const ads = screen.getAllByLabelText(AD_OPTIONS).length;
  await press('button', AD_OPTIONS);
  await press('menuitem', 'Report ad');
  return ads;
}

/**
 * The bridge also takes other engagement records, so only those with the report action count.
 */
const reports = () =>
  host
    .callsOf('AdsEngagementClientBridge', 'addRecord')
    .flat()
    .filter(record => (record as { action: string }).action === 'report-ad');

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

// The domain loses its first and last character before the search for a dot: '.b.c.' becomes 'b.c'
// and passes, while '.c' and 'b.' become empty and fail.
it.each([
  ['a@b.c', true],
  ['a@.b.c.', true],
  ['a@bc', false],
  ['a@.c', false],
  ['a@b.', false],
  ['@b.c', false],
  [' a@b.c', false],
  ['a@b.c@d.e', false],
])('takes "%s" as an e-mail address: %s', (text, isValid) => expect(isValidEmail(text)).toBe(isValid));

it('sends a complete report, with the first 100 code units of the comment, and hides the ad', async () => {
  const ads = await reportFirstAd();
  await press('button', 'Start report');
  const email = screen.getByPlaceholderText('Email');
  const comment = screen.getByPlaceholderText('Comments (optional)');
  // As a keyboard enters an address that it has suggested.
  fireEvent.changeText(email, 'maya@example.org ');
  // The address is complete but no reason is chosen yet, so the send key must not produce a
  // record.
  fireEvent(comment, 'submitEditing', { nativeEvent: { text: '' } });
  expect(reports()).toEqual([]);

  await press('radio', 'Spam or phishing');
  fireEvent.changeText(comment, `${'x'.repeat(99)}🎉`);
  // The emoji brings the text to 101 code units. The cut at 100 would leave half of it, so 99
  // letters remain.
  expect(comment).toHaveDisplayValue('x'.repeat(99));
  // Different from the text already in the field, so that a report built from the state of the
  // last render would show up as 99 times "x".
  const text = 'y'.repeat(150);
  // On a busy phone both events come before React renders.
  act(() => {
    fireEvent.changeText(comment, text);
    fireEvent(comment, 'submitEditing', { nativeEvent: { text } });
  });
  await pass();

  const feedback_context = { email: 'maya@example.org', comment: 'y'.repeat(100), reason: 'spam-or-phising' };
  expect(reports()).toMatchObject([
    {
      interface: 'search',
      retrieval_context: { query_text: 'jazz' },
      metadata: { event_id: expect.any(String), feedback_context },
    },
  ]);
  expect(screen.queryByText('Submit report')).toBeNull();
  expect(screen.queryAllByLabelText(AD_OPTIONS)).toHaveLength(ads - 1);
});

it('opens the guidelines on the production host, whatever the environment', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await reportFirstAd();
  await press('link', 'Ad guidelines');
  expect(openURL).toHaveBeenCalledWith('https://www.quorvia.example/l/ad-content-guidelines/');
});

it('keeps the button right above the keyboard on iOS, where the form reaches below the root', async () => {
  await reportFirstAd();
  await press('button', 'Start report');
  const screenY = Dimensions.get('window').height - 291;
  act(() => DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { screenY, height: 291 } }));
  // The keyboard covers the lowest 291 of the window, and the footer must be raised by exactly
  // that much.
  const raised = screen.root.findAll(({ props }) => StyleSheet.flatten(props.style)?.marginBottom === 291);
  expect(raised).not.toEqual([]);
});
