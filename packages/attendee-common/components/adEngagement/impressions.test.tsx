/*
 * Checks when a listing counts as seen: enough of it must lie in the window and in its list, while
 * the app, the root and the screen are in front. React Native's measurement is replaced by frames
 * that the tests set, and a fake clock moves the time on. What was counted is read back from the
 * calls that reach the simulated host.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import type { ContextType, ReactElement } from 'react';
import { AppState, View, type ViewInstance } from 'react-native';
import { host } from 'simulator/host';
import { MixedNavigationContainer } from '../../navigation/MixedNavigationContainer';
import { sendFocus } from '../../testing';
import { unrankedMetadata } from './EngagementMetadata';
import {
  EngagementInterfaceContext,
  EngagementRetrivalContext,
  EngagementSubInterfaceContext,
} from './engagementScope';
import { ImpressionAreaView } from './ImpressionAreaView';
import { ImpressionableView } from './ImpressionableView';
import { PromotedInterface } from './promotedListings';

/**
 * Several tests share this object and expect it to be reported, so what one render has counted
 * must not carry over to the next.
 */
const listing = unrankedMetadata('12');
/**
 * Within `act`, so that what the timers change is rendered before the next expectation.
 */
const seconds = (count: number) => act(() => jest.advanceTimersByTimeAsync(1000 * count));
const reports = () => host.callsOf('AdsEngagementClientBridge', 'addRecord').map(([record]) => record);

/** The window of component tests is 750 × 1334. The area is the view that fills its place. */
const window = [0, 0, 750, 1334];
/**
 * Read at each measurement, so a test can move a view that is already mounted.
 */
let card: number[];
let area: number[];
/**
 * A `function` and not an arrow, since `this` is the measured view. A style with `flex` marks the
 * area; any other view gets the card's frame. The callback runs at once, without a native round
 * trip.
 */
const measure = jest.fn(function (this: ViewInstance, done: (...frame: number[]) => void) {
  const { style } = (this as unknown as { props: { style?: { flex?: number } } }).props;
  done(...(style?.flex ? area : card));
});

// `mockClear` forgets the calls but keeps the implementation.
beforeEach(() => {
  card = [0, 0, 400, 400];
  area = window;
  measure.mockClear();
  Object.assign(View.prototype, { measureInWindow: measure });
});

// The limit is a quarter of the surface, inclusive. At y 1234 the window's 1334 leave 100 of 400,
// which is 0.25 and counts; at 1235 it is 99 of 400, or 0.2475, and doesn't. The list that ends at
// 599 leaves the same 99 of a card at 500, although the window shows it whole.
it.each([
  ['a quarter in the window', [0, 1234, 400, 400], window, 1],
  ['less than a quarter', [0, 1235, 400, 400], window, 0],
  ['half across the edge of a carousel', [550, 0, 400, 400], window, 1],
  ['far above', [0, -900, 400, 400], window, 0],
  ['in the window, but scrolled out of its list', [0, 500, 400, 400], [0, 0, 750, 599], 0],
  ['without a height', [0, 0, 400, 0], window, 0],
])('counts an event that is %s accordingly', async (_where, frame, list, count) => {
  card = frame;
  area = list;
  render(
    <ImpressionAreaView>
      <ImpressionableView metadata={listing}>{null}</ImpressionableView>
    </ImpressionAreaView>,
  );
  await seconds(3);
  expect(reports()).toHaveLength(count);
});

it('reports a record once, after a second, with the place where it is shown', async () => {
  const onImpression = jest.fn();
  const shown = (metadata = listing) => (
    <EngagementInterfaceContext value={PromotedInterface.SEARCH}>
      <EngagementSubInterfaceContext value="this_weekend">
        <EngagementRetrivalContext value={{ is_online: true }}>
          <ImpressionableView metadata={metadata} onImpression={onImpression}>
            {null}
          </ImpressionableView>
        </EngagementRetrivalContext>
      </EngagementSubInterfaceContext>
    </EngagementInterfaceContext>
  );
  const { rerender } = render(shown());
  await act(() => jest.advanceTimersByTimeAsync(999));
  expect(reports()).toEqual([]);
  await seconds(5);
  const report = {
    action: 'impression',
    app: 'ios',
    interface: 'search',
    sub_interface: 'this_weekend',
    retrieval_context: { is_online: true },
    metadata: listing,
  };
  expect(reports()).toEqual([report]);
  // A counted card gives up its timer, so nothing keeps running for it.
  expect(jest.getTimerCount()).toBe(0);

  // A new object with equal fields, then the first object again: both steps together bring exactly
  // one more report.
  rerender(shown({ ...listing }));
  await seconds(2);
  rerender(shown());
  await seconds(2);
  expect(reports()).toEqual([report, report]);
  expect(onImpression).toHaveBeenCalledTimes(2);
});

/**
 * Only `isFocused` is given, hence the cast.
 */
const behindScreen = { isFocused: () => false } as ContextType<typeof NavigationContext>;

it('reports a record once for each list, also when the list has drawn its card again', async () => {
  const list = (isDrawn: boolean) => (
    <ImpressionAreaView>
      {isDrawn && <ImpressionableView metadata={listing}>{null}</ImpressionableView>}
    </ImpressionAreaView>
  );
  const { rerender } = render(list(true));
  await seconds(2);
  // Unmounts the card while its area stays, so the memory of the report has to outlive the card.
  rerender(list(false));
  rerender(list(true));
  await seconds(2);
  expect(reports()).toHaveLength(1);
});

// Each case says how to place the card and how to cover it; covering returns the function that
// undoes it.
it.each<[string, (card: ReactElement) => ReactElement, () => () => void]>([
  [
    'the app is in the background',
    card => card,
    () => {
      const { currentState } = AppState;
      AppState.currentState = 'background';
      return () => void Object.assign(AppState, { currentState });
    },
  ],
  [
    'another root is in front',
    card => <MixedNavigationContainer identifier="home">{card}</MixedNavigationContainer>,
    () => {
      // The order matters little to `followNativeFocus`: 'tickets' is in front after the first
      // event, and the loss of 'home' then leaves it there.
      sendFocus('tickets', true);
      sendFocus('home', false);
      return () => sendFocus('home', true);
    },
  ],
])('does not count what lies in the window while %s', async (_where, place, cover) => {
  render(place(<ImpressionableView metadata={listing}>{null}</ImpressionableView>));
  const uncover = cover();
  await seconds(3);
  expect(reports()).toEqual([]);
  // The card has stayed mounted, so the next second counts it without a new render.
  uncover();
  await seconds(1);
  expect(reports()).toHaveLength(1);
});

it('does not count what lies below another screen of the stack', async () => {
  render(
    <NavigationContext value={behindScreen}>
      <ImpressionableView metadata={listing}>{null}</ImpressionableView>
    </NavigationContext>,
  );
  await seconds(3);
  expect(reports()).toEqual([]);
});

it('serves a long list with one timer, and measures nothing more once all is seen', async () => {
  card = [0, 5000, 400, 400];
  const ids = Array.from({ length: 200 }, (_, index) => String(index));
  // No area surrounds these cards, so the 200 measurements are their own. They share one record,
  // yet each card reports it.
  render(
    <View>
      {ids.map(id => (
        <ImpressionableView key={id} metadata={listing}>
          {null}
        </ImpressionableView>
      ))}
    </View>,
  );
  await seconds(0);
  expect(jest.getTimerCount()).toBe(1);
  await seconds(1);
  expect(measure).toHaveBeenCalledTimes(200);
  card = [0, 0, 400, 400];
  await seconds(1);
  expect(reports()).toHaveLength(200);
  expect(jest.getTimerCount()).toBe(0);
});
