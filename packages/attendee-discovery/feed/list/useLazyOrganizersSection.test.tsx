/*
 * Checks that a response requested before a remount or a change of user stays out of the feed that
 * follows. The fetch is mocked with promises that the test resolves by hand, so the former
 * response can arrive after the interruption. Both cases then scroll again and expect a second
 * request to fill the section.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { pass, signIn } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { USE_CASES_EXPERIMENT } from '../../config/experiments';
import { fetchOrganizersYouFollowInPersonBucket } from '../../data/feed/fetchOrganizersYouFollowInPersonBucket';
import { ShadowFlashList } from '../../sharedViews/list/ShadowFlashList';
import { openDiscover } from '../../testing';
import { RecommendationsBucketKeys } from '../model/bucketKeys';
import type { FeedBucket } from '../model/FeedBucket';
import type { FeedEntry } from './FeedEntry';
import { change, eventsOf, scrollTo, sectionOf } from './testing';

jest.mock('../../data/feed/fetchOrganizersYouFollowInPersonBucket', () => ({
  fetchOrganizersYouFollowInPersonBucket: jest.fn(),
}));

async function press(element: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(element);
  await pass(500);
}

/**
 * Reads the data given to the list, so it also finds rows that are not rendered.
 */
const rowIds = () =>
  screen.UNSAFE_getByType(ShadowFlashList).props.data.map((entry: FeedEntry) => entry.identifier);

it.each([
  [
    'a visit to another tab',
    async () => {
      await press(screen.getByRole('tab', { name: 'Social' }));
      await press(screen.getByTestId('back-arrow-button'));
    },
  ],
  ['a change of user', () => signIn(people.viktor)],
])('drops a response from before %s, and fills the new feed with its own', async (_, interrupt) => {
  for (const level of ['log', 'warn'] as const) jest.spyOn(console, level).mockImplementation(() => {});
  // Resolvers in the order of the requests: 0 is from before the interruption, 1 from after it.
  const requests: ((bucket: FeedBucket) => void)[] = [];
  jest
    .mocked(fetchOrganizersYouFollowInPersonBucket)
    .mockImplementation(() => new Promise(resolve => requests.push(resolve)));
  // Without such a request this resolves nothing, and the last expectation fails for want of the
  // row.
  const respond = (request: number, name: string) =>
    change(() =>
      requests[request]?.(
        sectionOf(RecommendationsBucketKeys.FromOrganizersYouFollow, { events: eventsOf(name, 1) }).data,
      ),
    );
  host.state.experiments[USE_CASES_EXPERIMENT.key] = { enabled: true };
  await signIn(people.maya);
  await openDiscover();
  // Exactly 5 percent, the lowest position at which the list loads the section.
  await scrollTo({ y: 50 });
  expect(requests).toHaveLength(1);

  await interrupt();
  await pass(500);
  await respond(0, 'former');
  expect(rowIds()).not.toContain('former-0');

  await scrollTo({ y: 60 });
  await respond(1, 'current');
  expect(rowIds()).toContain('current-0');
});
