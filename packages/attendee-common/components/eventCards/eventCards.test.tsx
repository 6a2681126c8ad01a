/*
 * Renders the three event cards inside their real providers and a navigator, then checks what they
 * show, what a screen reader meets and what they report. Native calls are read back from a
 * simulated host and analytics from a simulated backend. Time moves only when a test calls pass,
 * so reports that are sent with a delay need a wait before they can be checked.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { ThemeProvider } from 'pellucine';
import type { ReactElement } from 'react';
import { Dimensions, Image, Text, View } from 'react-native';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { AnalyticsCategory, AnalyticsScreen } from '../../experiments/taxonomy';
import { pass, poseAs } from '../../testing';
import { HiddenEventsProvider } from '../adEngagement/HiddenEventsProvider';
import { CarouselActions } from '../carousel/CarouselActions';
import { CarouselView } from '../carousel/CarouselView';
import { EventBookmarksProvider } from '../eventBookmarks/EventBookmarksProvider';
import type { EventCardProps } from './EventCardProps';
import { SharedFullEventCard } from './SharedFullEventCard';
import { SharedSmallEventCard } from './SharedSmallEventCard';
import { SmallLightweightEventCard } from './SmallLightweightEventCard';

const Stack = createNativeStackNavigator<{ Feed: undefined }>();
const opened = jest.fn();
/**
 * Its event_id matches the id of the event below. Rank 3 and page 1 come back as the strings '3'
 * and '1' in the analytics event.
 */
const listing = { event_id: '12', absolute_rank: 103, rank: 3, page: 1, urgency_signals: [] };
/**
 * The least that a card needs. Tests spread it and add the facts they are about.
 */
const event: EventCardProps = {
  id: '12',
  title: 'Late Jazz',
  dateTime: 'Fri, 10:30 PM',
  venue: 'Boiler House',
  price: '£18.00',
  analyticsTrackable: { screen: AnalyticsScreen.FEED, category: AnalyticsCategory.ALL },
  onPressEventCard: opened,
};
/**
 * Object.entries turns this into pairs of name and component, so a test written for it runs once
 * per kind of card.
 */
const cards = {
  full: SharedFullEventCard,
  small: SharedSmallEventCard,
  lightweight: SmallLightweightEventCard,
};

/**
 * The card is drawn by a screen of the navigator, since a press may need navigation. The wait of 0
 * lets work that was queued while mounting finish before a test looks at the result.
 */
async function show(card: ReactElement) {
  const result = render(
    <ThemeProvider>
      <HiddenEventsProvider>
        <EventBookmarksProvider identifier="home">
          <NavigationContainer>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Feed">{() => card}</Stack.Screen>
            </Stack.Navigator>
          </NavigationContainer>
        </EventBookmarksProvider>
      </HiddenEventsProvider>
    </ThemeProvider>,
  );
  await pass(0);
  return result;
}

/**
 * Joins the children of each Text, so that pieces such as a plus sign, a number and a word count
 * as one string. The order is that of the tree, which lets tests check the order of lines too.
 */
const texts = () => screen.UNSAFE_getAllByType(Text).map(text => [text.props.children].flat().join(''));
/**
 * Each call carries the record as its first argument, and the calls stay in the order they were
 * made.
 */
const engagements = () =>
  host
    .callsOf('AdsEngagementClientBridge', 'addRecord')
    .map(([record]) => record as { action: string; metadata: object });

// The mock is shared by all tests and would otherwise carry its calls over. The fixed frame of 300
// by 300 at the window's corner gives code that measures a view an answer, as there is no real
// layout here.
beforeEach(() => {
  opened.mockReset();
  Object.assign(View.prototype, {
    measureInWindow: (done: (...frame: number[]) => void) => done(0, 0, 300, 300),
  });
});

it('shows a picture as wide as the window is now, also after the phone was unfolded', async () => {
  const window = Dimensions.get('window');
  await show(<SharedFullEventCard {...event} />);
  const unfolded = { ...window, width: 732 };
  act(() => Dimensions.set({ window: unfolded, screen: unfolded }));
  // A window of 732 leaves 700 for the picture, 32 less, and the default shape of two to one makes
  // it 350 high.
  expect(JSON.stringify(screen.toJSON())).toContain('"width":700,"height":350');
  // Dimensions are global, so the old window is put back for the tests that follow.
  act(() => Dimensions.set({ window, screen: window }));
});

// The last two columns are the lines expected between title and price, first on the full card,
// then on the small one. With 3 children the card names one date and says "+ 2 more". At a
// distance the small card gives the date a line of its own, then the place beside the further
// dates, then the venue of the series.
it.each<[string, Partial<EventCardProps>, string[], string[]]>([
  ['one date', { numChildren: 1 }, ['Fri, 10:30 PM • Boiler House'], ['Fri, 10:30 PM • Boiler House']],
  [
    'a series',
    { numChildren: 3 },
    ['Fri, 10:30 PM', '+ 2 more', 'Boiler House'],
    ['Fri, 10:30 PM', '+ 2 more', 'Boiler House'],
  ],
  [
    'a series at a distance',
    { numChildren: 3, distance: '2 mi' },
    ['Fri, 10:30 PM', '+ 2 more', '2 mi • Boiler House'],
    ['Fri, 10:30 PM', '2 mi • Boiler House', '+ 2 more', 'Boiler House'],
  ],
  ['no venue', { venue: undefined, distance: '2 mi' }, ['Fri, 10:30 PM', '2 mi'], ['Fri, 10:30 PM', '2 mi']],
  ['neither date nor place', { dateTime: null, venue: undefined }, [], []],
])('says when and where an event with %s is', async (_name, facts, full, small) => {
  const { unmount } = await show(<SharedFullEventCard {...event} {...facts} />);
  expect(texts()).toEqual(['Late Jazz', ...full, '£18.00']);
  // The first card is taken down so that it isn't still mounted beside the second.
  unmount();
  await show(<SmallLightweightEventCard {...event} {...facts} />);
  expect(texts()).toEqual(['Late Jazz', ...small, '£18.00']);
});

it('names the neighborhood in place of a series venue', async () => {
  await show(<SharedFullEventCard {...event} numChildren={3} neighborhood="Docklands" />);
  // On screen the neighborhood comes before the venue, while the spoken label puts it last, after
  // the price.
  expect(texts()).toEqual(['Late Jazz', 'Fri, 10:30 PM', '+ 2 more', 'Docklands • Boiler House', '£18.00']);
  expect(
    screen.getByLabelText('Late Jazz. Fri, 10:30 PM. Venue: Boiler House. £18.00. Neighborhood: Docklands'),
  ).toBeOnTheScreen();
});

it.each(Object.entries(cards))(
  'says the discount in place of the badge on a %s card',
  async (_kind, Card) => {
    // Both a badge and a discount are given, and only the discount may be shown and said. In the
    // label it comes last, whereas the badge, once it stands alone, is said right after the title.
    const discount = { type: 'discount_of' as const, amount: '20', label: '20% off' };
    const { unmount } = await show(<Card {...event} badge="popular" discountBadge={discount} />);
    expect(screen.queryByText('POPULAR')).toBeNull();
    expect(screen.getByText('20% off')).toBeOnTheScreen();
    expect(
      screen.getByLabelText('Late Jazz. Fri, 10:30 PM. Venue: Boiler House. £18.00. 20% off'),
    ).toBeOnTheScreen();
    unmount();
    await show(<Card {...event} badge="popular" />);
    expect(screen.getByLabelText(/^Late Jazz. This event is popular. Fri/)).toBeOnTheScreen();
  },
);

it('keeps the touch area of the heart off the share button', async () => {
  await show(<SharedFullEventCard {...event} />);
  // The share button takes touches 10 beyond its own edges, so the heart must not reach out to its
  // left as well.
  expect(screen.getByRole('button', { name: 'Add to favorites' }).props.hitSlop).toMatchObject({ left: 0 });
});

// The lightweight card is left out because its picture isn't wrapped in a button: the card as a
// whole is the one thing to press.
it.each([
  ['full', SharedFullEventCard],
  ['small', SharedSmallEventCard],
])('opens a %s card with a button that is named after its event', async (_kind, Card) => {
  await show(<Card {...event} />);
  fireEvent.press(screen.getByRole('button', { name: 'Late Jazz' }));
  expect(opened).toHaveBeenCalledTimes(1);
  // What the press has reported is on its way.
  await pass(10_000);
});

// Presses fall at 0, 1000 and 1600 ms. The second is ignored and the third counts, so the pause
// lasts longer than a second and an ignored press doesn't start it anew. Analytics must agree with
// the two openings.
it.each(Object.entries(cards))('opens a %s card once for a hasty double press', async (_kind, Card) => {
  await show(<Card {...event} />);
  const press = () => fireEvent.press(screen.getByText('Late Jazz'));
  press();
  await pass(1000);
  press();
  expect(opened).toHaveBeenCalledTimes(1);
  await pass(600);
  press();
  expect(opened).toHaveBeenCalledTimes(2);
  await pass(10_000);
  expect(backend.analytics.named('EventCardClick')).toHaveLength(2);
});

it('leaves no timer behind when a pressed lightweight card goes', async () => {
  const { unmount } = await show(<SmallLightweightEventCard {...event} />);
  fireEvent.press(screen.getByText('Late Jazz'));
  await pass(500);
  // Half a second after the press the pause is still running. Unmounting must take away exactly
  // one timer, that of the pause, and leave those of the pending report alone.
  const timers = jest.getTimerCount();
  unmount();
  expect(jest.getTimerCount()).toBe(timers - 1);
  // What the press has reported is on its way.
  await pass(10_000);
});

it('keeps its buttons out of a lightweight card, which a screen reader takes as one element', async () => {
  await show(<SmallLightweightEventCard {...event} isPromoted />);
  // Each button has to be on the screen yet not inside the card's element, as it is laid over the
  // card as a sibling.
  for (const name of ['Add to favorites', 'PROMOTED']) {
    expect(within(screen.getByRole('imagebutton')).queryByRole('button', { name })).toBeNull();
    expect(screen.getByRole('button', { name })).toBeOnTheScreen();
  }
});

it.each([
  ['badge', { badge: 'popular' }],
  ['discount', { discountBadge: { type: 'discount_of', amount: '20', label: '20% off' } }],
] as const)('has TalkBack stop at a lightweight card once, not again at its %s', async (_kind, facts) => {
  poseAs('android');
  await show(<SmallLightweightEventCard {...event} {...facts} />);
  const card = screen.getByRole('imagebutton');
  // Only host elements, whose type is a string, are counted, because the components around them
  // carry the same accessible prop and would be counted again. The search includes the card
  // itself, so the one stop expected is the card.
  const stops = card.findAll(({ type, props }) => typeof type === 'string' && props.accessible);
  expect(stops).toEqual([card]);
});

it('reports the press of a listing with all that is known of it', async () => {
  await show(
    <SharedFullEventCard
      {...event}
      engagementMetadata={listing}
      isPromoted
      trackingCategory="home-feed"
      eventPosition={0}
      eventRecommendationSource="popular"
      experimentTrackingMetadata={{ socialGraph: 'variant' }}
      video={{ url: '', status: 'READY' }}
    />,
  );
  fireEvent.press(screen.getByText('Late Jazz'));
  // The trace and the ads click are there right after the press, without a wait. The analytics
  // event is checked only once time has passed.
  expect(host.callsOf('DevTrackerBridge', 'startTrace')).toEqual([
    [{ feature: 'EventCard', label: 'tap_event_listings', variable: 'p2p' }],
  ]);
  expect(engagements()).toMatchObject([{ action: 'click', metadata: listing }]);
  await pass(10_000);
  // Values arrive as strings. Position 0 must come through as '0' and not be dropped for being
  // falsy.
  expect(backend.analytics.named('EventCardClick')).toEqual([
    {
      category: 'home-feed',
      event_id: '12',
      event_title: 'Late Jazz',
      event_has_video: 'false',
      is_ad: 'true',
      rank: '3',
      page: '1',
      eventRecommendationSource: 'popular',
      eventPosition: '0',
      socialGraph: 'variant',
    },
  ]);
});

// The last two columns count the ads impressions and the analytics impressions. The small card
// passes no onImpression, so it has one of the first and none of the second.
it.each([
  ['full', SharedFullEventCard, 1, 1],
  ['small', SharedSmallEventCard, 1, 0],
  ['lightweight', SmallLightweightEventCard, 0, 0],
])('reports that a %s card was seen, but no click of what is no listing', async (_kind, Card, ads, heap) => {
  await show(<Card {...event} />);
  // The card stays in view for three seconds before the press, so that the impression is counted
  // first.
  await pass(3000);
  fireEvent.press(screen.getByText('Late Jazz'));
  await pass(10_000);
  // An event without listing data is reported with -1 for its ranks and page. The array must match
  // in length too, so an extra click record would fail the test.
  const unranked = { event_id: '12', absolute_rank: -1, rank: -1, page: -1, urgency_signals: [] };
  expect(engagements()).toMatchObject(Array(ads).fill({ action: 'impression', metadata: unranked }));
  expect(backend.analytics.named('EventCardImpression')).toHaveLength(heap);
});

describe('the media of a full card', () => {
  const pictures = ['https://q.test/1.jpg', 'https://q.test/2.jpg'];

  // A video that isn't ready still leads to a carousel, only without a video URL.
  it.each<[string, Partial<EventCardProps>, object]>([
    ['two pictures', { images: pictures }, { videoUrl: undefined, imageUrls: pictures }],
    ['a video', { video: { url: 'v.mp4', status: 'READY' } }, { videoUrl: 'v.mp4' }],
    ['a video that is not ready', { video: { url: 'v.mp4', status: 'DELETED' } }, { videoUrl: undefined }],
  ])('are a carousel for %s', async (_name, media, shown) => {
    await show(<SharedFullEventCard {...event} {...media} />);
    const carousel = screen.UNSAFE_getByType(CarouselView);
    expect(carousel.props).toMatchObject(shown);
    // The action is handed to the carousel's callback directly, which tests the reporting without
    // needing a player.
    act(() => carousel.props.onAction(CarouselActions.UNMUTE));
    await pass(10_000);
    expect(backend.analytics.named('UnmuteEventCard')).toHaveLength(1);
  });

  // The width is 300, and the height is that divided by the ratio: 300 / 1 = 300 and 300 / 1.5 =
  // 200. A ratio of 0 can't be divided by and gives way to 2, hence 150. A list of one picture is
  // drawn as a plain image.
  it.each<[string, Partial<EventCardProps>, string, number]>([
    ['the uncropped picture', { imageUrlOriginal: 'o', aspectRatioOriginal: 1, imageUrl: 'i' }, 'o', 300],
    ['the cropped one', { imageUrlOriginal: '', imageUrl: 'i', aspectRatio: 0 }, 'i', 150],
    ['a single one of many', { imageUrl: 'i', images: ['i'], aspectRatio: 1.5 }, 'i', 200],
  ])('are %s in its own shape', async (_name, media, uri, height) => {
    await show(<SharedFullEventCard {...event} {...media} itemWidth={300} />);
    const picture = screen.UNSAFE_getByType(Image);
    expect(picture.props.source).toEqual({ uri });
    expect(picture.props.style).toContainEqual(expect.objectContaining({ height }));
  });
});

it('follows the sign-in while it is shown', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await show(<SharedFullEventCard {...event} />);
  // The sign-in happens after the card is mounted, so the card has to pick up the change itself.
  // The same button then first stores a bookmark and, after the sign-out, leads to the sign-in
  // screen with the event to be bookmarked.
  host.signIn({ id: '1', name: 'Maya', token: 'token' });
  await pass(10);
  fireEvent.press(screen.getByRole('button', { name: 'Add to favorites' }));
  expect(host.state.bookmarks).toEqual(['12']);
  host.signOut();
  await pass(10);
  fireEvent.press(screen.getByRole('button', { name: 'Add to favorites' }));
  expect(host.callsOf('NativeNavigation', 'navigateTo')).toEqual([
    ['/signin', { bookmarkEvent: { id: '12', name: 'Late Jazz' } }],
  ]);
});

it('lets the user rate an event one way or the other', async () => {
  // Gives the labels of the buttons marked as selected, so one check covers both which thumb is
  // chosen and that the other isn't.
  const rated = () =>
    screen.queryAllByRole('button', { selected: true }).map(one => one.props.accessibilityLabel);
  await show(<SharedFullEventCard {...event} enabledFeedback />);
  fireEvent.press(screen.getByRole('button', { name: 'Rate this event positively' }));
  fireEvent.press(screen.getByRole('button', { name: 'Rate this event negatively' }));
  expect(rated()).toEqual(['Rate this event negatively']);
  // A second press on the same thumb takes the rating back, which leaves nothing selected.
  fireEvent.press(screen.getByRole('button', { name: 'Rate this event negatively' }));
  expect(rated()).toEqual([]);
});
