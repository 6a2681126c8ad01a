/*
 * Renders the guide cards in the carousel and the grid and checks what a user sees, from loading
 * to a press. `show` mounts one of the two lists with default props. Cards stay skeletons until
 * their titles are measured, and no real layout happens in a test, so `shownTitles` sends the
 * measurement itself and then reads the names. A test that looks for parts of a finished card
 * therefore calls `shownTitles` first, even where it drops the result. Tests that change the
 * window put it back, because `Dimensions` is shared by the whole file.
 */
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { renderInRoot } from 'attendee-common/testing';
import { Profiler } from 'react';
import { Dimensions } from 'react-native';
import { aGuide } from '../guide/testing/views';
import type { GuideCardsProps } from './GuideCardsProps';
import { GuidesCarousel } from './GuidesCarousel';
import { GuidesGrid } from './GuidesGrid';
import { guideLink } from './guideLink';
import { shownTitles, skeletonCount } from './testing';

const three = ['a', 'b', 'c'].map(name => aGuide({ guideId: name, name }));
const WEEK = 604_800_000;

/**
 * `props` is spread last, so a test can replace any default, and `Cards` swaps in the grid.
 */
const show = (props: Partial<GuideCardsProps>, Cards = GuidesCarousel) =>
  renderInRoot(
    <Cards guides={three} pending={false} showFollowStatus={false} onSelectGuide={() => {}} {...props} />,
  );

it('a pending carousel shows only skeletons', async () => {
  await show({ pending: true });
  expect(shownTitles()).toEqual([]);
  expect(skeletonCount()).toBe(3);
});

it('the grid shows a skeleton in the place of a guide that is still loading', async () => {
  const [a, , c] = three;
  await renderInRoot(
    <GuidesGrid guides={[a, undefined, c]} showFollowStatus={false} onSelectGuide={() => {}} />,
  );
  expect(shownTitles()).toEqual(['A', 'C']);
  expect(skeletonCount()).toBe(1);
});

it('shows a card only once its title is measured, and selects its guide', async () => {
  const onSelectGuide = jest.fn();
  await show({ onSelectGuide });
  // The titles have not been measured yet, so there is nothing to press.
  expect(screen.queryByTestId('pressable-guide-item')).toBeNull();

  expect(shownTitles()).toEqual(['A', 'B', 'C']);
  expect(screen.getByTestId('jubrel_owner_2')).toHaveTextContent('ADA BROOK');
  expect(screen.queryByTestId('jubrel_save_0')).toBeNull();
  fireEvent.press(screen.getByText('B'));
  expect(onSelectGuide.mock.calls).toEqual([[three[1]]]);
});

describe('with a hundred guides', () => {
  const guides = Array.from({ length: 100 }, (_, index) => aGuide({ guideId: `${index}`, name: `${index}` }));

  it('renders the carousel as far as the user gets, and a little further', async () => {
    await show({ guides });
    expect(shownTitles().length).toBeLessThan(10);
    // A Medium card is 238 wide and each step here is 16 more, so 50 steps scroll to x = 12,700,
    // where the cards around number 50 must be rendered.
    fireEvent.scroll(screen.getByText('0'), { nativeEvent: { contentOffset: { x: 50 * 254 } } });
    expect(shownTitles()).toContain('51');
    expect(shownTitles().length).toBeLessThan(65);
  });

  it('keeps the cards in sight when a tablet becomes narrower', async () => {
    const window = Dimensions.get('window');
    act(() => Dimensions.set({ window: { ...window, width: 1000 } }));
    await show({ guides });
    shownTitles();
    fireEvent.scroll(screen.getByText('0'), { nativeEvent: { contentOffset: { x: 50 * 254 } } });
    act(() => Dimensions.set({ window: { ...window, width: 400 } }));
    expect(shownTitles()).toContain('50');
    act(() => Dimensions.set({ window }));
  });

  it('renders the grid in steps', async () => {
    const counts: number[] = [];
    await show({});
    // The grid replaces the carousel under a `Profiler`, whose callback counts the skeletons at
    // each commit. No title is measured yet, so the counts show how many cards each step has
    // added: 12 at a time.
    screen.rerender(
      <Profiler id="grid" onRender={() => counts.push(skeletonCount())}>
        <GuidesGrid guides={guides} showFollowStatus={false} onSelectGuide={() => {}} />
      </Profiler>,
    );
    expect(counts.slice(0, 3)).toEqual([12, 24, 36]);
    expect(shownTitles()).toHaveLength(100);
  });
});

it("numbers the grid's cards by their column", async () => {
  await show({}, GuidesGrid);
  expect(shownTitles()).toEqual(['A', 'B', 'C']);
  // The last character of the test id is the column, so the third guide starts a new row at 0.
  expect(screen.getAllByTestId(/^jubrel_name/).map(({ props }) => props.testID.at(-1))).toEqual([
    '0',
    '1',
    '0',
  ]);
});

it('keeps two columns in the window when the phone is folded', async () => {
  const window = Dimensions.get('window');
  await show({}, GuidesGrid);
  shownTitles();
  act(() => Dimensions.set({ window: { ...window, width: 300 } }));
  // 0.44 * 300 = 132 and 0.66 * 300 = 198.
  expect(screen.getAllByTestId('jubrel_background_0')[0]).toHaveStyle({ width: 132, height: 198 });
  act(() => Dimensions.set({ window }));
});

it.each([
  ['exactly a week old', -WEEK, false],
  ['a minute younger', -WEEK + 60_000, true],
  ['in the future', 60_000, true],
  ['unreadable', 'soon', false],
  ['missing', undefined, false],
])('"New Events" when the last addition is %s', async (_, added, isShown) => {
  // The `Z` becomes `+0000`, an offset without a colon, which the card has to parse. Text and
  // undefined are passed on unchanged.
  const eventsLastAddedAt =
    typeof added === 'number' ? new Date(Date.now() + added).toISOString().replace('Z', '+0000') : added;
  const now = Date.now();
  await show({ guides: [aGuide({ eventsLastAddedAt })] });
  // Rendering may move the fake clock. Setting it back keeps the first case at exactly one week
  // when the finished card is drawn.
  jest.setSystemTime(now);
  expect(shownTitles()).toHaveLength(1);
  expect(screen.queryByTestId('jubrel_urgency_signal_0') !== null).toBe(isShown);
});

it('toggles the follow with the heart, without opening the guide', async () => {
  const actions = { onSelectGuide: jest.fn(), onToggleFollow: jest.fn() };
  const guide = aGuide({ userIsFollowing: true });
  await show({ guides: [guide], showFollowStatus: true, ...actions });
  shownTitles();
  const heart = { name: 'Jubrel save button', selected: true };
  // A screen reader takes the card as one element, and would not find a button in it.
  expect(within(screen.getByRole('imagebutton')).queryByRole('button', heart)).toBeNull();
  fireEvent.press(screen.getByRole('button', heart));
  expect(actions.onToggleFollow).toHaveBeenCalledWith(guide);
  expect(actions.onSelectGuide).not.toHaveBeenCalled();
});

it('shows a guide with an invalid colour on transparent bands', async () => {
  await show({ guides: [aGuide({ titleBackgroundGradient: { startColor: 'red', endColor: '#12' } })] });
  expect(shownTitles()).toEqual(['LATE JAZZ']);
  expect(JSON.stringify(screen.toJSON())).not.toContain('"red"');
});

it('keeps an id inside its query value', () => {
  // An unescaped `&` would end the id and add a second parameter.
  expect(guideLink('1&initial_view=x')).toBe('/guides/guide?id=1%26initial_view%3Dx');
});
