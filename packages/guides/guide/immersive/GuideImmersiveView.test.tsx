/*
 * Tests the immersive view as a whole: which page has sound, how the event in view survives new
 * events and new page heights, what presses report and hand on, and the timing of two animation
 * hooks. Nothing is laid out or scrolled by itself here, so tests report heights through layOut
 * and offsets through scroll events. Where the view scrolls on its own, they replace scrollTo on
 * the feed's instance to record the target or to answer with the event a phone would send.
 */
import { fireEvent, renderHook, screen } from '@testing-library/react-native';
import { locales } from 'attendee-common';
import { leaveApp, pass, poseAs, renderInRoot, returnToApp } from 'attendee-common/testing';
import { Animated, ScrollView, UIManager } from 'react-native';
import { aGuide, anEvent, layOut, scrolledTo, spyOnAnalytics, viewTraces } from '../testing/views';
import { useFadeIn } from './feed/useFadeIn';
import { useNudge } from './feed/useNudge';
import { GuideImmersiveView, type GuideImmersiveViewProps } from './GuideImmersiveView';

const actions = {
  onBack: jest.fn(),
  onSaveGuide: jest.fn(),
  onShareGuide: jest.fn(),
  onOpenProfile: jest.fn(),
  onLearnMore: jest.fn(),
  onReserve: jest.fn(),
  onLikeEvent: jest.fn(),
  onShareEvent: jest.fn(),
  onMute: jest.fn(),
};
let analytics: ReturnType<typeof spyOnAnalytics>;

// The action mocks are shared by the whole file, so calls left by one test would break the counts
// of the next.
beforeEach(() => {
  jest.clearAllMocks();
  analytics = spyOnAnalytics();
});

const view = (props: Partial<GuideImmersiveViewProps> = {}) => (
  <GuideImmersiveView
    guide={aGuide()}
    pending={false}
    isMuted
    userFirstLaunch={false}
    {...actions}
    {...props}
  />
);
const press = (testId: string) => fireEvent.press(screen.getByTestId(testId));
const feed = () => screen.UNSAFE_getByType(ScrollView);
/** In a frame 844 high. */
const setPageHeight = (height: number) => layOut(screen.getByTestId('header_back'), 844 - height);

it("writes an online event's start by the phone's clock, also after a flight", async () => {
  // The event starts at 23:22 UTC, which in May is 7:22 pm in New York (UTC-4) and 12:22 am in
  // London (UTC+1). The zone changes while the app is away, so the new text has to come from the
  // return.
  const clock = jest.spyOn(locales, 'timeZone').mockReturnValue('America/New_York');
  await renderInRoot(view({ guide: aGuide({ events: [anEvent(0, { location: { isOnline: true } })] }) }));
  expect(screen.getByTestId('event_info_0')).toHaveTextContent(/7:22 pm/);
  leaveApp();
  clock.mockReturnValue('Europe/London');
  await returnToApp();
  expect(screen.getByTestId('event_info_0')).toHaveTextContent(/12:22 am/);
  clock.mockRestore();
});

describe('videos', () => {
  const videos = [0, 1, 2].map(number =>
    anEvent(number, { coverMedia: { type: 'video', mediaUrl: `${number}.mp4` } }),
  );
  // Sound is judged by props: an element with a playerRef that is not muted counts as audible.
  const audible = () =>
    screen.root.findAll(({ props }) => props.playerRef && !props.muted).map(({ props }) => props.url);
  // Sends a scroll and then the given end events, all at the same offset in three pages of 600.
  // Without an end event the page is never settled on.
  const scrollTo = (y: number, ...end: string[]) => {
    for (const event of ['scroll', ...end]) fireEvent(feed(), event, scrolledTo(y, 3 * 600));
  };

  // Pages are 600 high, so 880 is 1.47 pages and belongs to page 1, while 1140 is 1.9 and belongs
  // to page 2. The offset of -40 is an overscroll and stays with page 0, and 1199.6 stops a
  // fraction short of the edge of page 2.
  it.each([
    [-40, '0.mp4'],
    [600, '1.mp4'],
    [880, '1.mp4'],
    [1140, '2.mp4'],
    [1199.6, '2.mp4'],
    [1200, '2.mp4'],
  ])('gives sound only to the page nearest to offset %d', async (offset, url) => {
    await renderInRoot(view({ guide: aGuide({ events: videos }), isMuted: false }));
    setPageHeight(600);
    scrollTo(offset, 'momentumScrollEnd');
    expect(audible()).toEqual([url]);
    // A tap on the status bar ends without a momentum.
    scrollTo(0, 'scrollToTop');
    expect(audible()).toEqual(['0.mp4']);
  });

  it('pauses the page that is left and resumes the next, still muted', async () => {
    const command = jest.spyOn(UIManager, 'dispatchViewManagerCommand');
    // splice(0) empties the record as it reads it, so each expectation sees only the commands sent
    // since the last one.
    const commands = () => command.mock.calls.splice(0).map(([, name]) => name);
    await renderInRoot(view({ guide: aGuide({ events: videos }) }));
    // On mounting, the first page is resumed and the other two are told to pause.
    expect(commands()).toEqual(['resume', 'pause', 'pause']);

    fireEvent(feed(), 'momentumScrollEnd', scrolledTo(844, 3 * 844));
    expect(commands()).toEqual(['pause', 'resume']);
    expect(audible()).toEqual([]);
  });

  it('silences a page that is left without a momentum, as with TalkBack', async () => {
    await renderInRoot(view({ guide: aGuide({ events: videos }), isMuted: false }));
    setPageHeight(600);
    scrollTo(1200, 'momentumScrollEnd');
    // No end event follows, so page 2 must fall silent although page 0 has not been settled on.
    // That is why nothing at all is audible, rather than 0.mp4.
    scrollTo(0);
    expect(audible()).toEqual([]);
  });

  it('offers the mute button on video pages only', async () => {
    await renderInRoot(view({ guide: aGuide({ events: [...videos.slice(0, 1), anEvent(1)] }) }));
    fireEvent.press(screen.getByLabelText('Mute toggle button, currently Muted'));
    expect(actions.onMute).toHaveBeenCalled();
    expect(screen.queryByTestId('event_mute_1')).toBeNull();
  });
});

it('snaps to the height that the header leaves on Android', async () => {
  poseAs('android');
  await renderInRoot(view());
  // Lays out a header 844 - 780 = 64 high.
  setPageHeight(780);
  expect(feed().props).toMatchObject({ snapToInterval: 780.01, disableIntervalMomentum: true });
});

it.each([
  ['event_get_tickets_1', 'GetTickets', actions.onReserve],
  ['event_see_more_info_1', 'GetInfo', actions.onLearnMore],
])('reports a press of %s and hands on the event id', async (testId, action, callback) => {
  await renderInRoot(view());
  // Both presses are on the second page, so an id taken from the first event would not pass.
  press(testId);
  expect(analytics.events).toHaveBeenCalledWith({
    action,
    category: 'guides',
    params: {
      eventId: 'e1',
      eventName: 'Event 1',
      eventLocation: 'The Hall',
      pageArea: 'GuideImmersiveView',
    },
  });
  expect(callback).toHaveBeenCalledWith('e1');
});

describe('when the guide has been refreshed, the same event stays in view', () => {
  const eventsOf = (numbers: number[]) => ({ guide: aGuide({ events: numbers.map(each => anEvent(each)) }) });

  // Each row gives the page in view before the refresh, the numbers of the events after it, and
  // the event expected in view. In the third row page 2 shows e2, which moves to index 1 and so
  // needs an offset of 844. In the second, 4.6 is nearest to page 5, and e5 ends up at index 0.
  it.each([
    ['the first is gone', 1, [1, 2, 3, 4, 5], 'e1'],
    ['all above are gone, mid-swipe', 4.6, [5], 'e5'],
    ['the first is gone, and there is one more below', 2, [1, 2, 3, 4, 5, 6], 'e2'],
    ['there is one more above', 3, [6, 0, 1, 2, 3, 4, 5], 'e3'],
    ['it is gone itself, and the next takes its place', 2, [1, 3, 4, 5], 'e3'],
    ['it is gone itself, and was the last', 5, [0, 1, 2, 3, 4], 'e4'],
  ])('%s', async (_, page, refreshed, eventInView) => {
    await renderInRoot(view(eventsOf([0, 1, 2, 3, 4, 5])));
    let offset = 0;
    feed().instance.scrollTo = ({ y }: { y: number }) => {
      offset = y;
      // Android scrolls before it lays out the new pages.
      fireEvent.scroll(feed(), scrolledTo(y, 6 * 844));
    };
    feed().instance.scrollTo({ y: page * 844 });
    screen.rerender(view(eventsOf(refreshed)));
    // The offset has to be a whole number of pages, or no button bears the id: 4.6 pages would
    // look for event_get_tickets_4.6.
    press(`event_get_tickets_${offset / 844}`);
    expect(actions.onReserve).toHaveBeenCalledWith(eventInView);
  });
});

it('does not undo a swipe that begins as the events appear', async () => {
  await renderInRoot(view());
  const scrollTo = jest.fn();
  feed().instance.scrollTo = scrollTo;
  fireEvent(feed(), 'contentSizeChange', 390, 2 * 844);
  fireEvent.scroll(feed(), scrolledTo(0.3 * 844, 2 * 844));
  // Leaves time for a delayed correction, which would pull the list back from under the finger.
  await pass(20);
  expect(scrollTo).not.toHaveBeenCalled();
});

it('rests at an event when their height changes while the first swipe glides on', async () => {
  await renderInRoot(view());
  // Starts at the page the swipe was heading for. As 844 % 780 is 64, the test passes only if the
  // view scrolls again after the change of height.
  let destination = 844;
  feed().instance.scrollTo = ({ y }: { y: number }) => {
    destination = y;
  };
  fireEvent(feed(), 'momentumScrollBegin', scrolledTo(0.3 * 844, 2 * 844));
  setPageHeight(780);
  fireEvent(feed(), 'contentSizeChange', 390, 2 * 780);
  await pass(20);
  expect(destination % 780).toBe(0);
});

it("keeps the event in view while an iPad's window is dragged to another size", async () => {
  const events = Array.from({ length: 12 }, (_, number) => anEvent(number));
  await renderInRoot(view({ guide: aGuide({ events }) }));
  let height = 844;
  let offset = 0;
  feed().instance.scrollTo = ({ y }: { y: number }) => {
    offset = y;
    fireEvent(feed(), 'momentumScrollEnd', scrolledTo(y, 12 * height));
  };
  feed().instance.scrollTo({ y: 8 * height });
  // The loop assigns the outer height, which scrollTo above reads for its content size; a variable
  // of its own would leave that at 844. Page 8 moves from offset 6752 to 6400 and then to 4000.
  for (height of [800, 500]) {
    setPageHeight(height);
    await pass(20);
    fireEvent(feed(), 'contentSizeChange', 390, 12 * height);
  }
  await pass(20);
  expect(offset).toBe(8 * 500);
});

it('mounts the event that it returns to when a window was dragged to another size on Android', async () => {
  const events = Array.from({ length: 6 }, (_, number) => anEvent(number));
  await renderInRoot(view({ guide: aGuide({ events }) }));
  feed().instance.scrollTo = ({ y }: { y: number }) =>
    // Android scrolls before it lays out the new pages.
    fireEvent.scroll(feed(), scrolledTo(y, 6 * 844));
  fireEvent(feed(), 'momentumScrollEnd', scrolledTo(2 * 844, 6 * 844));
  // At the new height the kept offset of 1688 lies at 1688 / 400 = 4.22 pages, so event 2 can't be
  // found from the offset alone.
  setPageHeight(400);
  // The phone kept the offset.
  fireEvent.scroll(feed(), scrolledTo(2 * 844, 6 * 400));
  fireEvent(feed(), 'contentSizeChange', 390, 6 * 400);
  await pass(20);
  expect(screen.getByTestId('event_info_2')).toBeOnTheScreen();
});

it('shows the details of an event, counts all friends going, and likes and shares it', async () => {
  const friendsGoing = ['Ada Brook', 'Ben', 'Cleo', 'Dan', 'Eve'].map(displayName => ({ displayName }));
  await renderInRoot(
    view({ guide: aGuide({ events: [anEvent(0, { friendsGoing, isLiked: true }), anEvent(1)] }) }),
  );
  // The texts of neighbouring elements are joined without a space, hence "HallFrom".
  expect(screen.getByTestId('event_info_0')).toHaveTextContent(
    'Thu, May 30, 2024 • 4:22 pm • The HallFrom $30.00',
  );
  expect(screen.getByRole('button', { name: 'Ada Brook, Ben, Cleo, Dan, Eve' })).toHaveTextContent('AB5');

  press('event_save_0');
  press('event_share_1');
  // The event is handed on as it was before the press, still liked; the view does not flip it.
  expect(actions.onLikeEvent).toHaveBeenCalledWith(expect.objectContaining({ eventId: 'e0', isLiked: true }));
  expect(actions.onShareEvent).toHaveBeenCalledWith(
    expect.objectContaining({ eventId: 'e1', date: '2024-05-30T23:22:25+0000', location: 'The Hall' }),
  );
});

it.each([
  [false, 'Save Jubrel', actions.onSaveGuide],
  [true, 'Unsave Jubrel', actions.onSaveGuide],
  [false, 'Share Jubrel', actions.onShareGuide],
])('offers in the menu, when following is %p: %s', async (userIsFollowing, name, action) => {
  await renderInRoot(view({ guide: aGuide({ userIsFollowing }) }));
  press('menu_popover_icon');
  // The popover needs time to open, and again to close before it can be found gone.
  await pass(500);
  fireEvent.press(screen.getByRole('button', { name }));
  await pass(500);
  expect(action).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId('jubrel_menu_popover')).toBeNull();
  // Only opening the menu is reported here; the chosen entry just calls its mocked action.
  expect(analytics.events.mock.calls).toEqual([[{ action: 'ImmersiveEventMenu', category: 'guides' }]]);
});

it('can be left while loading, and reports the view once and each page', async () => {
  const guide = aGuide({ events: [anEvent(0)] });
  // The guide is already given, but pending alone must keep its events hidden.
  await renderInRoot(view({ guide, pending: true }));
  expect(screen.queryByText('Event 0')).toBeNull();
  press('header_back');
  expect(actions.onBack).toHaveBeenCalled();

  screen.rerender(view({ guide }));
  await pass();
  screen.unmount();
  await pass();
  // The view itself has no eventId and is reported once, although it was first rendered while
  // loading; the page follows when its event is shown.
  expect(analytics.screenViews.mock.calls.map(([name, params]) => [name, params?.eventId])).toEqual([
    ['GuideImmersiveView', undefined],
    ['GuideImmersiveEvent', 'e0'],
  ]);
  const trace = { feature: 'Guides', name: 'ReactNative.GuideImmersiveView' };
  expect(viewTraces()).toEqual([
    ['startView', trace],
    ['stopView', trace],
  ]);
});

describe('motion', () => {
  // Kept from before the spy is set: calling Animated.timing inside the mock would call the mock
  // again without end.
  const { timing } = Animated;
  // __getValue is not in the public types, hence the cast.
  const current = (value: Animated.Value) => (value as unknown as { __getValue(): number }).__getValue();

  // Tests have no native driver that would move a value.
  beforeEach(() =>
    jest
      .spyOn(Animated, 'timing')
      .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false })),
  );
  afterEach(() => jest.restoreAllMocks());

  it('fades in after 600 ms when no layout is reported', async () => {
    const { result } = renderHook(useFadeIn);
    // At 590 ms nothing has started; by 750 ms the fade is complete, so it may take 150 ms at
    // most.
    await pass(590);
    expect(current(result.current.opacity)).toBe(0);
    await pass(160);
    expect(current(result.current.opacity)).toBe(1);
  });

  it.each([
    [true, [0, -136, 0, -136, 0]],
    [false, [0, 0, 0, 0, 0]],
  ])('nudges the pages twice only at the first launch: %p', async (isFirstLaunch, expected) => {
    const { result } = renderHook(() => useNudge(isFirstLaunch));
    const offsets = [];
    // The steps add up to samples at 990, 1790, 2590, 3390 and 4290 ms, which catch the pages
    // alternately at rest and shifted.
    for (const step of [990, 800, 800, 800, 900]) {
      await pass(step);
      // Rounding a tiny negative offset gives -0, which toEqual tells apart from 0.
      offsets.push(Math.round(current(result.current)) || 0);
    }
    expect(offsets).toEqual(expected);
  });
});
