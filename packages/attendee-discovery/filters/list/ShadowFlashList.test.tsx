/*
 * Renders the list inside the providers it needs and feeds it scroll offsets by hand, as nothing
 * scrolls by itself in a test. Time is moved on with `pass`, which lets the tests look at the
 * filter pills before, during and after their fade. The last test renders the Android row
 * container on its own and checks the heights that it reports.
 */
import { FlashList } from '@shopify/flash-list';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass, renderInRoot } from 'attendee-common/testing';
import { type ComponentProps, createRef } from 'react';
import { Animated, Text } from 'react-native';
import { host } from 'simulator/host';
import { LocationProvider } from '../../location/LocationProvider';
import { SearchProvider } from '../../search/state/SearchProvider';
import { ShadowFlashList } from './ShadowFlashList';
import { type MeasurableCell, VerticalListCell } from './VerticalListCell';

async function show(props: Partial<ComponentProps<typeof ShadowFlashList<string>>> = {}) {
  await renderInRoot(
    <LocationProvider>
      <SearchProvider>
        <ShadowFlashList
          data={['Jazz']}
          renderItem={({ item }) => <Text>{item}</Text>}
          isSearchResultsScreen
          enableExposedFiltersCarousel
          {...props}
        />
      </SearchProvider>
    </LocationProvider>,
  );
  await pass();
}

/**
 * Calls the handler directly, with no more of the event than the vertical offset.
 */
const scrollTo = (y: number) =>
  act(() => screen.UNSAFE_getByType(FlashList).props.onScroll({ nativeEvent: { contentOffset: { y } } }));
const hasPills = () => screen.queryByText('Date') !== null;

beforeEach(() => {
  // Jest's native driver ends every animation at once.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, config) => timing(value, { ...config, useNativeDriver: false }));
});
/**
 * Taken when the module loads, before the spy is set. Reading `Animated.timing` inside the mock
 * would call the mock again, without end.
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
  // 30 is the last offset at which the pills stay, whatever the direction.
  scrollTo(30);
  await pass(400);
  expect(hasPills()).toBe(true);
  scrollTo(500);
  await pass(100);
  expect(hasPills()).toBe(true);
  // The fade takes 250 ms: at 100 ms the pills still exist, at 400 ms they are gone.
  await pass(300);
  expect(hasPills()).toBe(false);
  // One point upwards is enough, and the pills are back without waiting for the fade.
  scrollTo(499);
  expect(hasPills()).toBe(true);
});

it('keeps the pills when the direction changes during the fade', async () => {
  await show();
  scrollTo(500);
  await pass(100);
  // Comes 100 ms into the fade. The interrupted animation must not remove the row when it ends.
  scrollTo(400);
  await pass(600);
  expect(hasPills()).toBe(true);
  expect(screen.getByTestId('filters-row')).toHaveStyle({ opacity: 1 });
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
      { Screen: 'SearchResults', 'Logged In': 'true', FilterPill: 'Online' },
    ],
  ]);
});

it('measures an Android row by the estimate, then by its last layout', async () => {
  const cell = createRef<MeasurableCell>();
  const onLayout = jest.fn();
  const measured = jest.fn();
  await renderInRoot(
    <VerticalListCell ref={cell} onLayout={onLayout}>
      <Text>Jazz</Text>
    </VerticalListCell>,
  );
  cell.current?.measureLayout(null, measured);
  // The row reports 360 from the estimate first.
  fireEvent(screen.getByText('Jazz'), 'layout', {
    nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 280 } },
  });
  cell.current?.measureLayout(null, measured);
  expect(measured.mock.calls).toEqual([
    [0, 0, 0, 360],
    [0, 0, 0, 280],
  ]);
  // The width of 390 is passed on as 0, the height unchanged.
  expect(onLayout.mock.calls[0][0].nativeEvent.layout).toMatchObject({ width: 0, height: 280 });
});
