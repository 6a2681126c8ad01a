/*
 * Renders the guide list view inside the app's root and checks what a user sees, what the
 * callbacks receive and what analytics records. The callbacks and the analytics spies are shared
 * by the tests and start without recorded calls each time. A loaded guide shows its real header
 * only once its title has been measured, and no layout happens here by itself, so tests that look
 * at the header call measureTitle first.
 */
import '@shopify/flash-list/jestSetup';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { locales } from 'attendee-common';
import { leaveApp, pass, renderInRoot, returnToApp, signIn } from 'attendee-common/testing';
import { StatusBar } from 'react-native';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import type { UrgencyStatusSignal } from '../../data/model/constants';
import { aGuide, anEvent, layOut, scrolledTo, spyOnAnalytics, viewTraces } from '../testing/views';
import { GuideListView, type GuideListViewProps } from './GuideListView';

/**
 * Passed to the view by list(), so a test can check any callback without wiring it up.
 */
const actions = {
  onBack: jest.fn(),
  onOpenImmersiveView: jest.fn(),
  onOpenProfile: jest.fn(),
  onSaveGuide: jest.fn(),
  onShareGuide: jest.fn(),
  onLikeEvent: jest.fn(),
};
let analytics: ReturnType<typeof spyOnAnalytics>;

beforeEach(() => {
  // Forgets recorded calls but keeps mocked return values, so a test that changes a return value
  // has to restore it itself.
  jest.clearAllMocks();
  analytics = spyOnAnalytics();
});

/**
 * The given props come last and win even when undefined: list({ guide: undefined }) really renders
 * without a guide.
 */
const list = (props: Partial<GuideListViewProps> = {}) => (
  <GuideListView guide={aGuide()} pending={false} {...actions} {...props} />
);
const press = (testId: string) => fireEvent.press(screen.getByTestId(testId));

/**
 * Plays the part of the native text layout by sending the lines to the first text that matches,
 * hidden ones included. If no such text is rendered it does nothing. The title must be given in
 * capitals, as it is displayed.
 */
function measureTitle(title = 'LATE JAZZ', lines = [title]) {
  const [hiddenCopy] = screen.getAllByText(title, { includeHiddenElements: true });
  if (hiddenCopy)
    fireEvent(hiddenCopy, 'textLayout', { nativeEvent: { lines: lines.map(text => ({ text })) } });
}

// Either condition alone must keep the skeleton: no guide at all, or a guide that is still
// pending. The sticky bar is mounted too, but hidden from accessibility, so its buttons don't
// count and one button remains.
it.each([{ guide: undefined }, { pending: true }])('shows only a way back while loading: %o', async props => {
  await renderInRoot(list(props));
  expect(screen.queryByText('Event 0')).toBeNull();
  expect(screen.getAllByRole('button')).toHaveLength(1);
  press('header_back');
  expect(actions.onBack).toHaveBeenCalled();
});

// Needs a guide id that no other test measures: remembered lines outlive an unmount, and with a
// shared id the header could be there before measureTitle runs.
it('measures the title once, keeps it over a sign-in, and has it at once on the next visit', async () => {
  const guide = aGuide({ guideId: 'first-visit' });
  await renderInRoot(list({ guide }));
  expect(screen.queryByTestId('jubrel_background')).toBeNull();
  measureTitle('LATE JAZZ', ['LATE ', 'JAZZ']);
  await signIn(people.maya);
  expect(screen.getByTestId('jubrel_background')).toBeOnTheScreen();

  screen.unmount();
  await renderInRoot(list({ guide }));
  // No measureTitle after the second render: the two name elements are the two lines remembered
  // from the first visit.
  expect(screen.getAllByTestId('jubrel_name')).toHaveLength(2);
});

// The second event's id contains & and =, which must arrive encoded as 1%26x%3D2; otherwise the
// link would gain a parameter x and lose part of the id.
it('opens an event with the affiliate code, and likes it without opening it', async () => {
  await renderInRoot(list({ guide: aGuide({ events: [anEvent(0), anEvent(1, { eventId: '1&x=2' })] }) }));
  press('event_save_0');
  expect(actions.onLikeEvent).toHaveBeenCalledWith(
    expect.objectContaining({ eventId: 'e0', title: 'Event 0' }),
  );

  // The exact list of analytics calls below also proves that the earlier press on the heart sent
  // no ViewEvent and opened nothing.
  press('event_name_1');
  expect(analytics.events.mock.calls).toEqual([
    [{ action: 'ViewEvent', category: 'guides', params: { eventId: '1&x=2', pageArea: 'GuideListView' } }],
  ]);
  expect(analytics.affiliateCode).toHaveBeenCalledWith('verodizadiva');
  expect(host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path)).toEqual([
    '/event?id=1%26x%3D2&aff=verodizadiva',
  ]);
});

// An online event follows the phone's zone, while the other event keeps its time of 4:22 pm
// throughout. New York's 7:22 pm is 12:22 am in London, five hours ahead.
it("writes an online event's start by the phone's clock, also after a flight", async () => {
  const clock = jest.spyOn(locales, 'timeZone').mockReturnValue('America/New_York');
  await renderInRoot(
    list({ guide: aGuide({ events: [anEvent(0, { location: { isOnline: true } }), anEvent(1)] }) }),
  );
  measureTitle();
  expect(screen.getByTestId('event_info_0')).toHaveTextContent(/7:22 pm/);
  expect(screen.getByTestId('event_info_1')).toHaveTextContent(/4:22 pm/);

  // The zone changes while the app is away, so the new time has to appear on return without new
  // props.
  leaveApp();
  clock.mockReturnValue('Europe/London');
  await returnToApp();
  expect(screen.getByTestId('event_info_0')).toHaveTextContent(/12:22 am/);
  expect(screen.getByTestId('event_info_1')).toHaveTextContent(/4:22 pm/);
  // Without this the London zone would leak into later tests, since clearing mocks keeps return
  // values.
  clock.mockRestore();
});

// Both events have the same id, so their rows would clash without distinct keys; the test ids tell
// them apart by position. Of the three statuses the unknown one is skipped and going_fast beats
// popular, although it comes last.
it('shows the most urgent known signal, and survives bad signals, colours and repeated events', async () => {
  const unknown = 'sold_out' as UrgencyStatusSignal;
  const events = [
    anEvent(0, { statuses: [unknown, 'popular', 'going_fast'] }),
    anEvent(0, { statuses: [unknown] }),
  ];
  await renderInRoot(
    list({ guide: aGuide({ events, titleBackgroundGradient: { startColor: 'red', endColor: 'sunset' } }) }),
  );
  measureTitle();
  expect(screen.getByTestId('jubrel_name')).toHaveTextContent('LATE JAZZ');
  expect(screen.getByTestId('event_urgency_signal_0')).toHaveTextContent('Going Fast');
  expect(screen.getByTestId('event_price_1')).toHaveTextContent('From $30.00');
  // Choosing the most urgent status must not sort or trim the guide's own array.
  expect(events[0]?.statuses).toEqual([unknown, 'popular', 'going_fast']);
});

// A video's mediaUrl is no picture, so the second event gets the default one rather than clip.mp4.
// The button to the immersive view shows the first event's still.
it('shows a still for a video, and the default picture without one', async () => {
  const video = { type: 'video', mediaUrl: 'clip.mp4' } as const;
  const events = [
    anEvent(0, { coverMedia: { ...video, thumbnailUrl: 'still.jpg' } }),
    anEvent(1, { coverMedia: video }),
  ];
  await renderInRoot(list({ guide: aGuide({ events }) }));
  measureTitle();
  expect(screen.getAllByLabelText('Event cover image').map(picture => picture.props.source.uri)).toEqual([
    'still.jpg',
    'https://assets.quorvia.example/guide/seed/gradient.png',
  ]);
  expect(screen.getByTestId('jubrel_toggle_view').findByProps({ resizeMode: 'cover' }).props.source.uri).toBe(
    'still.jpg',
  );
});

// The guide id stays the same while the name changes, so lines kept for the old name must not be
// reused: the new title is measured again. The count goes from three events to one and changes to
// the singular.
it('replaces the title, count and prices of a cached guide with the fetched ones', async () => {
  await renderInRoot(list());
  measureTitle();
  expect(screen.getByTestId('jubrel_event_count')).toHaveTextContent('3 events');

  const events = [anEvent(0, { ticketPricing: { isFree: true } })];
  screen.rerender(list({ guide: aGuide({ name: 'Early jazz', events, userIsFollowing: true }) }));
  await pass();
  measureTitle('EARLY JAZZ');
  expect(screen.getByTestId('jubrel_name')).toHaveTextContent('EARLY JAZZ');
  expect(screen.getByTestId('jubrel_event_count')).toHaveTextContent('1 event');
  expect(screen.getByTestId('event_price_0')).toHaveTextContent('Free');
  expect(screen.getByTestId('jubrel_save')).toBeSelected();
});

// The expectation without arguments makes sure that the press event isn't handed on to the
// callback.
it('opens the immersive view of a guide without events', async () => {
  await renderInRoot(list({ guide: aGuide({ events: [] }) }));
  measureTitle();
  expect(screen.getByTestId('jubrel_event_count')).toHaveTextContent('0 events');
  press('jubrel_toggle_view');
  expect(analytics.events).toHaveBeenCalledWith({
    action: 'BacktoImmersivePlayGuide',
    category: 'guides',
    params: { jubrelId: 'jazz', jubrelName: 'Late jazz', pageArea: 'GuideListView' },
  });
  expect(actions.onOpenImmersiveView).toHaveBeenCalledWith();
});

// Before any layout the header counts as 430 high: at 310 exactly 120 is left and the bar stays
// away, at 311 only 119 is left and it shows. Once measured at 390, the limit moves to 270.
it('shows the sticky bar once less than 120 of the header is left, below dark status bar text', async () => {
  const guide = aGuide();
  await renderInRoot(list({ guide }));
  // The bar stays mounted, so its absence from the query means hidden, not removed. Each reading
  // also checks that the status bar's text matches.
  async function showsBar() {
    await pass(100);
    const isShown = screen.queryByTestId('jubrel_save_alt') !== null;
    const { barStyle } = screen.UNSAFE_getByType(StatusBar).props;
    expect(barStyle).toBe(isShown ? 'dark-content' : 'light-content');
    return isShown;
  }
  const showsBarAt = (y: number) => {
    fireEvent.scroll(screen.getByTestId('jubrel_scroll_view'), scrolledTo(y));
    return showsBar();
  };
  // Scrolls past the limit first and then back, so both showing and hiding are covered.
  expect([await showsBarAt(311), await showsBarAt(310)]).toEqual([true, false]);

  // The list still stands at 310, where a header of 390 leaves 80, so the bar must appear from the
  // new height alone, without a scroll.
  layOut(within(screen.getByTestId('jubrel_scroll_view')).getByTestId('header_back'), 390);
  expect(await showsBar()).toBe(true);
  expect([await showsBarAt(270), await showsBarAt(271)]).toEqual([false, true]);
  press('jubrel_save_alt');
  expect(actions.onSaveGuide).toHaveBeenCalledWith(guide);
});

// The rerender keeps the same component mounted, so the change from loading to loaded must not
// start a second view; the trace ends with the unmount.
it('reports one screen view and one view trace over loading and loaded', async () => {
  await renderInRoot(list({ pending: true }));
  screen.rerender(list());
  await pass();
  screen.unmount();
  await pass();
  const view = { feature: 'Guides', name: 'ReactNative.GuideListView' };
  expect(analytics.screenViews.mock.calls.map(([name]) => name)).toEqual(['GuideListView']);
  expect(viewTraces()).toEqual([
    ['startView', view],
    ['stopView', view],
  ]);
});
