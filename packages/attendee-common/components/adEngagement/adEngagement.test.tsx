/*
 * Drives the ad tag through its menu as a user would, then looks at three outcomes: the hidden
 * ids, the records that reached the host and the parameters of the report screen. The remaining
 * tests call the helpers directly, to check the ranks written into events and the context drawn
 * from a search.
 */
import { NavigationContainer, useRoute } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ThemeProvider } from 'pellucine';
import { useState } from 'react';
import { Text } from 'react-native';
import { host } from 'simulator/host';
import { pass } from '../../testing';
import { getRetrivalContext } from './engagementScope';
import { HiddenEventsProvider, useHiddenEvents } from './HiddenEventsProvider';
import { includeEngagementMetadata } from './includeEngagementMetadata';
import { PromotedTag } from './PromotedTag';

const Stack = createNativeStackNavigator<{ Feed: undefined; ReportAdScreen: undefined }>();
const metadata = { event_id: '12', absolute_rank: 3, rank: 3, page: 0, urgency_signals: [] };
const params = jest.fn();

/**
 * Builds a small app around the tag. `Feed` prints the hidden ids as text, and `Report` hands its
 * route parameters to the `params` mock, so both can be checked from outside.
 */
function showTag(shown = <PromotedTag metadata={metadata} />) {
  const Feed = () => (
    <>
      <Text>{`Hidden: ${useHiddenEvents().ids}`}</Text>
      {shown}
    </>
  );
  const Report = () => {
    params(useRoute().params);
    return null;
  };
  render(
    <ThemeProvider>
      <HiddenEventsProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Feed" component={Feed} />
            <Stack.Screen name="ReportAdScreen" component={Report} />
          </Stack.Navigator>
        </NavigationContainer>
      </HiddenEventsProvider>
    </ThemeProvider>,
  );
}

/**
 * The menu needs time to open before its items can be pressed, and to close before the next
 * choice, hence a wait after each press.
 */
async function choose(name: string) {
  fireEvent.press(screen.getByRole('button', { name: 'More options for promoted content' }));
  await act(() => jest.advanceTimersByTimeAsync(500));
  fireEvent.press(screen.getByRole('menuitem', { name }));
  await act(() => jest.advanceTimersByTimeAsync(500));
}

// The mock is shared, so calls from an earlier test would spoil the check that the report screen
// was never opened.
beforeEach(() => params.mockReset());

it('hides an ad and tells the ads service', async () => {
  showTag();
  await choose('Hide this ad');
  expect(screen.getByText('Hidden: 12')).toBeOnTheScreen();
  // The outer list has one entry, so exactly one record was sent. Fields not named here, such as
  // `app`, are left unchecked.
  expect(host.callsOf('AdsEngagementClientBridge', 'addRecord')).toMatchObject([
    [{ action: 'hide-ad', metadata, interface: 'homepage', sub_interface: 'react' }],
  ]);
});

it('closes the menu when a list gives the row to another ad', async () => {
  let reuse = (_id: string) => {};
  function Row() {
    const [id, setId] = useState('12');
    // Hands the setter out of the component, so that the test can give the mounted row another id.
    // Going from 12 to 13 changes the key of the options, which mounts them anew with a closed
    // menu.
    reuse = setId;
    return <PromotedTag metadata={{ ...metadata, event_id: id }} />;
  }
  showTag(<Row />);
  fireEvent.press(screen.getByRole('button', { name: 'More options for promoted content' }));
  await pass(500);
  act(() => reuse('13'));
  await pass(500);
  expect(screen.queryByRole('menuitem')).toBeNull();
});

it('leads to the report of an ad, which stays until the report is sent', async () => {
  showTag();
  await choose('Report ad');
  expect(params).toHaveBeenCalledWith({
    metadata,
    engagementInterface: 'homepage',
    engagementSubInterface: 'react',
    engagementRetrivalContext: { is_online: false },
  });
  expect(host.callsOf('AdsEngagementClientBridge', 'addRecord')).toEqual([]);
});

it('explains what a promoted event is, also without a record, and then changes nothing', async () => {
  showTag(<PromotedTag />);
  // Both choices can be pressed without a record, yet no id is added and no screen opens.
  await choose('Hide this ad');
  await choose('Report ad');
  expect(screen.getByText('Hidden: ')).toBeOnTheScreen();
  expect(params).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'PROMOTED' }));
  expect(screen.getByText('Business owners and event organizers paid for these ads')).toBeOnTheScreen();
});

it('writes into each event where it is listed', () => {
  const events = [
    { eid: '1', urgency_signals: { categories: ['popular'], messages: ['few_tickets'] } },
    { eid: '2', promoted_listing_metadata: { ad_id: 'a', placement_id: 'p' } },
    { eid: '3', urgency_signals: { categories: null, messages: null } },
  ];
  includeEngagementMetadata(events, 2, 1);
  // Messages come before categories in the joined signals, and null lists count as empty. The rank
  // starts at 0 within the list, while the page is taken over as given.
  expect(events).toMatchObject([
    { engagement_metadata: { event_id: '1', rank: 0, page: 2, urgency_signals: ['few_tickets', 'popular'] } },
    { engagement_metadata: { event_id: '2', rank: 1, page: 2, ad_id: 'a', placement_id: 'p' } },
    { engagement_metadata: { event_id: '3', urgency_signals: [] } },
  ]);
});

it('ranks the results and the promoted events of a search apart', () => {
  const lists: [page: number, bucketIndex: number][] = [
    [0, 0],
    [0, 1],
    [1, 0],
    [1, 1],
  ];
  const ranks = lists.map(([page, bucketIndex]) => {
    const event: Parameters<typeof includeEngagementMetadata>[0][number] = { eid: '1' };
    includeEngagementMetadata([event], page, bucketIndex);
    return event.engagement_metadata?.absolute_rank;
  });
  // The numbers fit (page × 2 + bucketIndex) × 100 for the first event of a list: page 1 with
  // bucket 1 gives 300. Each list thus has a hundred ranks before the next begins.
  expect(ranks).toEqual([0, 100, 200, 300]);
});

// A place with neither an id nor coordinates counts as online, but no place at all doesn't.
// Coordinates alone add no `place_id`, and an empty text adds no `query_text`.
it.each([
  [null, undefined, { is_online: false }],
  [{ place_id: '85922583' }, 'jazz', { is_online: false, place_id: '85922583', query_text: 'jazz' }],
  [{ coordinates: { latitude: 1, longitude: 2 } }, '', { is_online: false }],
  [{}, '', { is_online: true }],
])('takes from the location %j and the text %j what the user looks for', (location, text, context) => {
  // Fills in the fields that the rows leave out. A null location stays null.
  const place = location && { name: 'Somewhere', location_type: 'gps' as const, ...location };
  expect(getRetrivalContext(place, text)).toEqual(context);
});
