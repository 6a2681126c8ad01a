/*
 * Drives the list by hand inside the location and search providers. Scroll events go straight to
 * FlashList's handler, props change through a setter that the harness hands out, and time moves on
 * with pass, so a test can look at the pills before, during and after the 250 ms fade. The last
 * test renders the Android row container by itself.
 */
import { FlashList } from '@shopify/flash-list';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { type MeasurableCell, setLocale } from 'attendee-common';
import { pass, renderInRoot, tap } from 'attendee-common/testing';
import { type ComponentProps, createRef, useState } from 'react';
import { Animated, Text } from 'react-native';
import { host } from 'simulator/host';
import { LocationProvider } from '../../location/LocationProvider';
import { DateOption } from '../../search/DateOption';
import { SearchProvider, useSearchContext } from '../../search/state/SearchProvider';
import { SCRIPT_SIDE_MARKER } from '../../telemetry/analytics';
import { ShadowFlashList } from './ShadowFlashList';
import { VerticalListCell } from './VerticalListCell';

type Props = Partial<ComponentProps<typeof ShadowFlashList<string>>>;

let setProps: (props: Props) => void;
let search: ReturnType<typeof useSearchContext>;

/**
 * Leaves its state setter and the search context in the variables above, where tests reach them.
 * The setter replaces all props at once, and whatever it omits falls back to the defaults below.
 */
function List(initial: Props) {
  const [props, set] = useState(initial);
  setProps = set;
  search = useSearchContext();
  return (
    <ShadowFlashList
      data={['Jazz']}
      keyExtractor={item => item}
      renderItem={({ item }) => <Text>{item}</Text>}
      isSearchResultsScreen
      enableExposedFiltersCarousel
      {...props}
    />
  );
}

async function show(props: Props = {}) {
  await renderInRoot(
    <LocationProvider>
      <SearchProvider>
        <List {...props} />
      </SearchProvider>
    </LocationProvider>,
  );
  await pass();
}

/**
 * Builds the content height so that the hook finds exactly maxOffset as the farthest offset: 700 +
 * 5000 - 700 = 5000.
 */
const scrollTo = (y: number, { maxOffset = 5000 } = {}) =>
  act(() =>
    screen.UNSAFE_getByType(FlashList).props.onScroll({
      nativeEvent: {
        contentOffset: { y },
        layoutMeasurement: { height: 700 },
        contentSize: { height: 700 + maxOffset },
      },
    }),
  );
const hasPills = () => screen.queryByText('Date') !== null;

beforeEach(() => {
  // Jest's native driver ends every animation at once.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false }));
});
/**
 * Taken while the module loads, before the spy is in place. Calling Animated.timing inside the
 * mock would call the mock again.
 */
const { timing } = Animated;

it.each([
  [{}, true],
  [{ data: [] }, false],
  [{ data: [], isSearchLoading: true }, true],
  [{ isSearchResultsScreen: false }, false],
  [{ enableExposedFiltersCarousel: false }, false],
])('with %j has pills: %p', async (props, expected) => {
  await show(props);
  expect(hasPills()).toBe(expected);
});

it('removes the pills after scrolling down, and brings them back on scrolling up', async () => {
  await show();
  // An offset of 30 still counts as near the top, so no fade starts.
  scrollTo(30);
  await pass(400);
  expect(hasPills()).toBe(true);
  scrollTo(500);
  await pass(100);
  expect(hasPills()).toBe(true);
  await pass(300);
  expect(hasPills()).toBe(false);
  // One point upwards is enough, and the pills are there at once, before the fade in has run.
  scrollTo(499);
  expect(hasPills()).toBe(true);
});

it('keeps the pills when the direction changes during the fade', async () => {
  await show();
  scrollTo(500);
  await pass(100);
  // Turning back cancels the first fade, whose end must no longer remove the pills.
  scrollTo(400);
  await pass(600);
  expect(hasPills()).toBe(true);
  expect(screen.getByTestId('filters-row')).toHaveStyle({ opacity: 1 });
});

it('shows the pills fully when the results reload during the fade', async () => {
  await show();
  scrollTo(500);
  await pass(400);
  scrollTo(400);
  await pass(50);
  // Emptying the list unmounts the row 50 ms into its fade in. The opacity has to go on to 1 once
  // there is data again.
  act(() => setProps({ data: [] }));
  await pass(100);
  act(() => setProps({ data: ['Salsa'] }));
  await pass(400);
  expect(screen.getByTestId('filters-row')).toHaveStyle({ opacity: 1 });
});

it('keeps the pills away when their removal pulls back the end of the list', async () => {
  await show();
  scrollTo(500, { maxOffset: 500 });
  await pass(400);
  // Without the row the end has moved from 500 to 440, so the offset falls although nobody
  // scrolled up. At 430 the list is off its end, and a fall counts as scrolling up.
  scrollTo(440, { maxOffset: 440 });
  expect(hasPills()).toBe(false);
  scrollTo(430, { maxOffset: 440 });
  expect(hasPills()).toBe(true);
});

it('keeps the pills on a list so short that their removal would bring them back', async () => {
  await show();
  // The list scrolls by 80 at most, and the row is removed only if that is more than 30 + 90.
  scrollTo(80, { maxOffset: 80 });
  await pass(400);
  expect(hasPills()).toBe(true);
});

it('shades other lists while they are scrolled, and passes scroll events on', async () => {
  const onScroll = jest.fn();
  await show({ isSearchResultsScreen: false, onScroll });
  scrollTo(1);
  expect(screen.getByTestId('shadow-gradient')).toBeOnTheScreen();
  scrollTo(0);
  expect(screen.queryByTestId('shadow-gradient')).toBeNull();
  expect(onScroll).toHaveBeenCalledTimes(2);
});

it("logs a pill's press and opens its section of the filter panel", async () => {
  await show({ isAuthenticated: true });
  fireEvent.press(screen.getByText('Online'));
  await pass();
  expect(host.callsOf('NativeNavigation', 'navigateTo')[0]?.[0]).toBe(
    '/FilterModalNavigator/FilterPanel?isActiveSearch=true&scrollTo=format&isLoggedIn=true',
  );
  expect(host.callsOf('StatsigClientBridge', 'logEvent')).toMatchObject([
    [
      'All',
      'All',
      'Click',
      'Filter Pill',
      { Screen: 'SearchResults', 'Logged In': 'true', FilterPill: 'Online', ...SCRIPT_SIDE_MARKER },
    ],
  ]);
});

it('shows what the pills filter by in the language that arrives', async () => {
  await show();
  act(() => search.setEventSearchState(criteria => ({ ...criteria, price: 'free' })));
  await act(() => setLocale('de'));
  expect(screen.getByText('Kostenlos')).toBeOnTheScreen();
  // Puts English back for the test below, which looks up labels such as "Clear Price filter".
  await act(() => setLocale('en_US'));
});

it('clears one filter after another on the same spot, and only one with fast taps', async () => {
  await show();
  act(() =>
    search.setEventSearchState(criteria => ({
      ...criteria,
      dates: DateOption.TODAY,
      price: 'free',
      online_events_only: true,
    })),
  );
  const left: number[] = [];
  // The third tap comes 600 ms after the one that counted and still clears nothing, so the gap to
  // the previous tap decides: 300 is too short, 450 is long enough.
  for (const [interval, name] of [
    [0, 'Date'],
    [300, 'Price'],
    [300, 'Price'],
    [450, 'Price'],
    [450, 'Online'],
  ] as const) {
    await pass(interval);
    tap(screen.getByLabelText(`Clear ${name} filter`));
    left.push(screen.queryAllByLabelText(/^Clear/).length);
  }
  expect(left).toEqual([2, 2, 2, 1, 0]);
});

it.each([280, 0])('measures an Android row by the estimate, then by its last height of %d', async height => {
  const cell = createRef<MeasurableCell>();
  const onLayout = jest.fn();
  const measured = jest.fn();
  await renderInRoot(
    <VerticalListCell ref={cell} onLayout={onLayout}>
      <Text>Jazz</Text>
    </VerticalListCell>,
  );
  // No layout has come yet, so the height is the context's default of 360.
  cell.current?.measureLayout(null, measured);
  fireEvent(screen.getByText('Jazz'), 'layout', {
    nativeEvent: { layout: { x: 0, y: 0, width: 390, height } },
  });
  cell.current?.measureLayout(null, measured);
  // A height of 0 is a real measurement and must not fall back to the estimate.
  expect(measured.mock.calls).toEqual([
    [0, 0, 0, 360],
    [0, 0, 0, height],
  ]);
  expect(onLayout.mock.calls[0][0].nativeEvent.layout).toMatchObject({ width: 0, height });
});
