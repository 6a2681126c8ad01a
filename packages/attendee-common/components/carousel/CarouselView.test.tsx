/*
 * Runs the carousel through swipes, presses, focus changes and pauses, and checks what reaches the
 * native player. Playback is seen from outside, by the last command sent to a native view and by
 * the labels of the buttons. Automatic changes wait 300 ms in the playback hook, so the tests let
 * that time pass before they look, while a press on the play button works at once.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createContext, use } from 'react';
import { ScrollView, UIManager } from 'react-native';
import { MixedNavigationContainer } from '../../navigation/MixedNavigationContainer';
import { pass, sendFocus, TestStack } from '../../testing';
import { VideoPauseContext } from '../video/VideoPauseProvider';
import { VideoView } from '../video/VideoView';
import { CarouselView } from './CarouselView';

const dispatch = jest.mocked(UIManager.dispatchViewManagerCommand);
/**
 * The second argument of a dispatch is the command's name. It is undefined until a first command
 * is sent.
 */
const lastCommand = () => dispatch.mock.lastCall?.[1];
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * Pages are as wide as the carousel, 300 here, so page 2 lies at an offset of 600.
 */
const swipeTo = (page: number) =>
  fireEvent.scroll(screen.UNSAFE_getByType(ScrollView), {
    nativeEvent: { contentOffset: { x: page * 300, y: 0 } },
  });

const onPress = jest.fn();
const onAction = jest.fn();

/**
 * With a `container`, the video counts as out of view until the host reports focus for that
 * identifier; without one, it need not wait for the host.
 */
function renderCarousel(
  props: { videoUrl?: string; imageUrls?: string[]; isActive?: boolean },
  container?: string,
) {
  const Content = () => (
    <CarouselView
      eventTitle="Late Jazz"
      width={300}
      height={300}
      isActive={false}
      onPress={onPress}
      onAction={onAction}
      {...props}
    />
  );
  render(
    <MixedNavigationContainer identifier={container}>
      <TestStack screens={{ Feed: Content }} />
    </MixedNavigationContainer>,
  );
}

beforeEach(() => {
  // A reset also forgets the last call, so that no command of an earlier test shows up in
  // `lastCommand`.
  for (const mock of [dispatch, onPress, onAction]) mock.mockReset();
});

it('plays by itself only while active, and ends when it is swiped away', async () => {
  renderCarousel({ videoUrl: '/a.webm', imageUrls: ['/a.png'], isActive: true });
  expect(lastCommand()).toBeUndefined();
  await pass(300);
  expect(lastCommand()).toBe('resume');

  swipeTo(1);
  await pass(300);
  expect(lastCommand()).toBe('pause');
  // The play button goes away with the video's page, as it is drawn on the current page alone.
  expect(screen.queryByRole('button', { name: 'Play video' })).toBeNull();
});

it('plays nothing that comes to be while another tab is in front', async () => {
  renderCarousel({ videoUrl: '/a.webm', isActive: true }, 'home');
  sendFocus('home', false);
  await pass(300);
  expect(lastCommand()).toBeUndefined();
  sendFocus('home', true);
  await pass(300);
  expect(lastCommand()).toBe('resume');
});

it('comes back from its last page to a video that has not started', async () => {
  renderCarousel({ videoUrl: '/a.webm', imageUrls: ['/a.png', '/b.png'] });
  press('Play video');
  expect(screen.UNSAFE_queryByType(VideoView)).not.toBeNull();
  // Pages further than one from the current one are taken off. Page 2 thus removes the video page
  // with its state, and page 0 creates it anew.
  for (const page of [2, 0]) swipeTo(page);
  await pass(300);
  expect(screen.UNSAFE_queryByType(VideoView)).toBeNull();
  expect(screen.getByRole('button', { name: 'Play video' })).toBeTruthy();
});

it('leaves the start to the user elsewhere, and tells what they do', async () => {
  renderCarousel({ videoUrl: '/a.webm' });
  await pass(300);
  expect(lastCommand()).toBeUndefined();

  press('Play video');
  // No wait is needed: a press cancels the pending timer and sets the state directly.
  expect(lastCommand()).toBe('resume');
  press('Unmute video');
  press('Mute video');
  press('Pause video');
  expect(lastCommand()).toBe('pause');
  // Each call has one argument, so `flat` leaves a plain list of actions. UNMUTE comes first
  // because the sound starts off.
  expect(onAction.mock.calls.flat()).toEqual(['PLAY', 'UNMUTE', 'MUTE', 'PAUSE']);

  press('Late Jazz');
  expect(onPress).toHaveBeenCalledTimes(1);
});

describe('a video that the user started on an inactive card', () => {
  // The pause flag is given directly through its context, so a rerender can change it without a
  // provider's own state.
  const feed = ({ isPaused = false, isNextActive = false }) => (
    <VideoPauseContext value={{ isPaused, setPaused() {} }}>
      <NavigationContainer>
        <NextIsActive value={isNextActive}>
          <TestStack screens={{ Feed }} />
        </NextIsActive>
      </NavigationContainer>
    </VideoPauseContext>
  );
  // The stack takes a component, not props. The context carries the new value into `Feed`, whose
  // identity stays the same, so that the cards keep their playback through the rerender.
  const NextIsActive = createContext(false);
  function Feed() {
    const card = { eventTitle: 'Late Jazz', width: 300, height: 300, onPress };
    return (
      <>
        <CarouselView {...card} videoUrl="/a.webm" isActive={false} />
        <CarouselView {...card} videoUrl="/b.webm" isActive={use(NextIsActive)} />
      </>
    );
  }
  const buttons = () => screen.getAllByRole('button', { name: /^(Play|Pause) video$/ });

  // When all are paused, both cards show "Play video". When the second card becomes active, it
  // starts by itself and thereby pauses the first.
  it.each([
    [{ isPaused: true }, ['Play video', 'Play video']],
    [{ isNextActive: true }, ['Play video', 'Pause video']],
  ])('stops on %j', async (change, labels) => {
    render(feed({}));
    await pass(300);
    for (const first of buttons().slice(0, 1)) fireEvent.press(first);
    expect(lastCommand()).toBe('resume');
    screen.rerender(feed(change));
    await pass(300);
    expect(buttons().map(button => button.props.accessibilityLabel)).toEqual(labels);
  });
});

// With neither video nor images there is still one page, an empty one, and a single page has no
// dots.
it('shows a placeholder for an event whose video is not ready', () => {
  renderCarousel({});
  expect(screen.getByTestId('default-image')).toBeTruthy();
  expect(screen.queryByTestId('pagination-dots')).toBeNull();
});
