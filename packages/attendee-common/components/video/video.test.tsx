/*
 * Follows playback through the commands sent to the native view, since no video really plays here.
 * The first tests drive `VideoView` directly through its player ref, and the tile tests add the
 * providers, the delay and the taps on top. The dots are compared as short strings of signs.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { UIManager } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { leaveApp, pass, returnToApp } from '../../testing';
import { MuteProvider } from './MuteProvider';
import { PaginationDots } from './PaginationDots';
import { VideoItem } from './VideoItem';
import { useVideoPause, VideoPauseProvider } from './VideoPauseProvider';
import { type VideoPlayer, VideoView } from './VideoView';

const dispatch = jest.mocked(UIManager.dispatchViewManagerCommand);
/**
 * Empties the record as it reads it, so each call gives only the commands sent since the one
 * before.
 */
const commands = () => dispatch.mock.calls.splice(0).map(([, command]) => command);

// A reset also removes the throwing implementation that the first test installs, which clearing
// the calls alone would leave in place.
beforeEach(() => dispatch.mockReset());

it('logs a command that the host refuses, and drops one after the end', () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  const refusal = new Error('no such view');
  dispatch.mockImplementation(() => {
    throw refusal;
  });
  const playerRef = createRef<VideoPlayer>();
  render(<VideoView url="/a.webm" width={10} height={10} playerRef={playerRef} />);
  // Kept in a variable because the ref is emptied when the view unmounts. The late `resume` then
  // finds no native view and returns before dispatching, so the error count stays at 1.
  const player = playerRef.current;
  player?.pause();
  expect(error.mock.calls).toEqual([['Failed to dispatch command pause', refusal]]);
  screen.unmount();
  player?.resume();
  expect(error).toHaveBeenCalledTimes(1);
});

it('pauses while the user is away from the app, and resumes only what was playing', async () => {
  const playerRef = createRef<VideoPlayer>();
  render(<VideoView url="/a.webm" width={10} height={10} playerRef={playerRef} />);
  leaveApp();
  expect(commands()).toEqual(['pause']);
  // A `resume` while away only records the wish: the app isn't active, so `pause` goes out again,
  // and the return sends the `resume`.
  playerRef.current?.resume();
  expect(commands()).toEqual(['pause']);
  await returnToApp();
  expect(commands()).toEqual(['resume']);

  leaveApp();
  playerRef.current?.pause();
  await returnToApp();
  expect(commands()).not.toContain('resume');
});

describe('a tile', () => {
  let setPaused: (isPaused: boolean) => void;
  const onMuteToggle = jest.fn();

  function Tile({ isActive }: { isActive: boolean }) {
    const [isPaused, setIsPaused] = useState(false);
    // Hands the provider's setter out of the tree, so that a test can pause all videos from
    // outside.
    setPaused = useVideoPause().setPaused;
    return (
      <VideoItem
        url="/a.webm"
        width={100}
        height={50}
        isActive={isActive}
        isPaused={isPaused}
        onPlayPause={() => setIsPaused(!isPaused)}
        onMuteToggle={onMuteToggle}
      />
    );
  }
  const tile = (isActive: boolean) => (
    <VideoPauseProvider>
      <MuteProvider>
        <Tile isActive={isActive} />
      </MuteProvider>
    </VideoPauseProvider>
  );

  it('plays when it stays active, and while nothing pauses all videos', async () => {
    render(tile(false));
    await pass(300);
    screen.rerender(tile(true));
    await pass(200);
    // The active spell lasted 200 ms, so its timer is cleared before it fires. The two pauses come
    // from the inactive spells before and after it.
    screen.rerender(tile(false));
    await pass(300);
    expect(commands()).toEqual(['pause', 'pause']);

    act(() => setPaused(true));
    screen.rerender(tile(true));
    await pass(300);
    expect(commands()).toEqual(['pause']);
    act(() => setPaused(false));
    await pass(300);
    expect(commands()).toEqual(['resume']);
  });

  it('pauses and resumes on a tap, and reports the sound as it was', async () => {
    render(tile(true));
    await pass(300);
    // Throws away the `resume` that the effect sent at the start, leaving only the commands of the
    // taps.
    commands();
    fireEvent.press(screen.getByTestId('video-touchable'));
    fireEvent.press(screen.getByTestId('play-pause-button'));
    expect(commands()).toEqual(['pause', 'resume']);

    fireEvent.press(screen.getByRole('button', { name: 'Unmute video' }));
    // The sound starts off, and the button reports the value from before the press, hence true
    // although the video is now audible.
    expect(onMuteToggle).toHaveBeenCalledWith(true);
    expect(screen.getByRole('button', { name: 'Mute video' })).toBeTruthy();
  });
});

// Pages count from 0. For 10 pages at 9 the window is held at pages 3 to 9, so the current dot is
// the last of seven and only the mark before them shows.
it.each([
  [3, 1, '.O.'],
  [7, 6, '......O'],
  [10, 0, 'O......>'],
  [10, 5, '<...O...>'],
  [10, 9, '<......O'],
])('shows of %i pages the dots around page %i', (totalDots, currentIndex, dots) => {
  const signs: Record<string, string> = {
    dot: '.',
    'current-dot': 'O',
    'more-before': '<',
    'more-after': '>',
  };
  render(<PaginationDots totalDots={totalDots} currentIndex={currentIndex} />);
  const drawn = screen.getByTestId('pagination-dots').children as ReactTestInstance[];
  expect(drawn.map(({ props }) => signs[props.testID]).join('')).toBe(dots);
});
