/*
 * Presses pills on the opened Interests screen and compares what they show with the tags that the
 * simulated backend has stored. Hanging and failing requests reveal whether a pill changes before
 * its request ends, and what remains of that change afterwards.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { pass, recordAnalytics } from 'attendee-common/testing';
import { backend, people } from 'simulator/services';
import { openProfile, press } from '../testing';

const SAVE = 'POST /destination/users/me/tags/save';
const CATALOGUE = 'GET /api/v3/subcategories';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const pill = (name: string) => screen.getByRole('button', { name });
const open = (category: string) => fireEvent.press(pill(category));

it('saves and removes one interest a press', async () => {
  await openProfile({ route: 'interests' });
  // Recording starts once the screen is open, so that only the events of the presses are compared.
  const { sent: analytics } = recordAnalytics();
  open('Music');
  expect(pill('Blues & Jazz')).toBeSelected();
  await press('Folk');
  await press('Blues & Jazz');
  expect(pill('Folk')).toBeSelected();
  expect(pill('Blues & Jazz')).not.toBeSelected();
  expect(backend.interests.tagsOf(people.maya.id)).toEqual([
    'QuorviaSubCategory/10003',
    'QuorviaSubCategory/3007',
  ]);
  expect(analytics).toEqual([
    ['InterestsSave', { interests_selected: 'Folk' }],
    ['InterestsSave', { interests_deselected: 'Blues & Jazz' }],
  ]);
});

it("shows the user's interests, though the Account tab could not load them", async () => {
  // The failure belongs to the Account tab's load; the screen opened afterwards has to ask again
  // instead of keeping that error.
  backend.faults.set('GET /destination/users/me/tags', { status: 500 });
  await openProfile();
  await pass(2000);
  backend.faults.clear();
  await press('Navigate to Interests');
  open('Music');
  expect(pill('Blues & Jazz')).toBeSelected();
});

it('ends as the last of two quick presses has it', async () => {
  await openProfile({ route: 'interests' });
  open('Music');
  // Holds the first save open, so the second press falls while it is still running.
  backend.faults.set(SAVE, 'hang');
  await press('Folk');
  await press('Folk');
  expect(pill('Folk')).not.toBeSelected();
  backend.faults.clear();
  await pass();
  expect(pill('Folk')).not.toBeSelected();
  // The pill alone could be right by chance of timing, so the stored tags are checked as well.
  expect(backend.interests.tagsOf(people.maya.id)).not.toContain('QuorviaSubCategory/3007');
});

it('turns back the pill whose request failed, and no other', async () => {
  await openProfile({ route: 'interests' });
  open('Music');
  // Folk's save is still pending when the removal of Blues & Jazz fails, so undoing the removal
  // must not undo Folk too.
  backend.faults.set(SAVE, 'hang');
  await press('Folk');
  backend.faults.set('POST /destination/users/me/tags/unsave', { statusCode: 400 });
  await press('Blues & Jazz');
  expect(pill('Blues & Jazz')).toBeSelected();
  expect(pill('Folk')).toBeSelected();

  backend.faults.clear();
  await pass();
  expect(pill('Blues & Jazz')).toBeSelected();
  expect(pill('Folk')).toBeSelected();
});

it('shows an error only once the catalogue has failed, and tries again', async () => {
  backend.faults.set(CATALOGUE, { status: 503 });
  await openProfile({ route: 'interests' });
  // The first failure is repeated before it counts, so no error may show yet.
  expect(screen.queryByText('Something went wrong')).toBeNull();
  await pass(2000);
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();

  // A hanging retry leaves time to see the disabled button.
  backend.faults.set(CATALOGUE, 'hang');
  await press('Try Again');
  expect(pill('Try Again')).toBeDisabled();
  backend.faults.clear();
  await pass();
  expect(pill('Music')).toBeOnTheScreen();
});
