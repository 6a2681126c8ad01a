/*
 * Checks the arithmetic of the crop, and what takes the place of an event's picture when it is
 * missing or fails to load. Failures are simulated with an `error` event on the image, and the
 * later attempts go through a mocked `Image.prefetch`, so nothing depends on a real download. The
 * order of leaving, failing and returning is what sets the retry tests apart.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { SquarePlaceholderImageAsset } from '../../assets/placeholderImages';
import { leaveApp, pass, returnToApp, setConnected } from '../../testing';
import { cropAround } from './cropAround';
import { ImageDisplayStyle } from './ImageDisplayStyle';
import { ImageWithFallback } from './ImageWithFallback';
import { ImageWithFocalPoint } from './ImageWithFocalPoint';

// Each row gives the frame, the ratio, the focal point and the expected crop. In the first, a
// ratio of 2 is wider than the square, so the width is 32 × 2 = 64 and the left edge (32 - 64) ×
// 0.5 = -16. In the third, the height is 100 / 0.5 = 200 and the top (50 - 200) × 1 = -150.
it.each([
  ['a wide picture in a square', [32, 32], 2, [0.5, 0.5], [64, 32, -16, 0]],
  ['the whole of a picture that fits', [343, 171.5], 2, [1, 1], [343, 171.5, 0, 0]],
  ['the foot of a tall picture', [100, 50], 0.5, [0.5, 1], [100, 200, 0, -150]],
  ['a picture of unknown shape as a wide one', [32, 32], 0, [0, 0], [64, 32, 0, 0]],
] as const)(
  'shows %s',
  (_case, [frameWidth, frameHeight], aspectRatio, [x, y], [width, height, left, top]) => {
    const crop = cropAround({ x, y }, { width: frameWidth, height: frameHeight }, aspectRatio);
    // An overhang of -32 times a focal point of 0 gives -0, which `toBeCloseTo` takes for 0 where
    // a strict comparison would not.
    expect(crop.left).toBeCloseTo(left);
    expect(crop.top).toBeCloseTo(top);
    expect(crop).toMatchObject({ width, height });
  },
);

it('puts a placeholder of the right shape in place of a lost picture, and tries the next one', () => {
  // One object serves all renders, because the memoised component compares focal points by
  // identity. That leaves the URL as the only difference between them.
  const center = { x: 0.5, y: 0.5 };
  const picture = (uri: string) => (
    <ImageWithFocalPoint
      source={{ uri }}
      containerWidth={32}
      containerHeight={32}
      focalPoint={center}
      displayStyle={ImageDisplayStyle.Squared}
    />
  );
  const shown = () => screen.queryByTestId('event-image-with-focal-point')?.props.source;

  render(picture('https://img.example/lost.png'));
  fireEvent(screen.getByTestId('event-image-with-focal-point'), 'error');
  const placeholder = screen.getByLabelText('Default image');
  expect(Object.values(SquarePlaceholderImageAsset)).toContain(placeholder.props.source);
  // TalkBack would stop at it within the card's button.
  expect(placeholder.props.accessible).toBeFalsy();

  // Each URL is the key of its own attempt, so a failure is forgotten when the URL changes. Even
  // the lost one is tried afresh when it comes back.
  for (const uri of ['https://img.example/next.png', 'https://img.example/lost.png']) {
    screen.rerender(picture(uri));
    expect(shown()).toEqual({ uri });
  }
});

it('tries a lost picture again once the user and the network are back, and keeps its placeholder until then', async () => {
  const load = jest.spyOn(Image, 'prefetch').mockRejectedValue(new Error('no connection'));
  render(<ImageWithFocalPoint source={{ uri: '/a.png' }} containerWidth={32} containerHeight={32} />);
  fireEvent(screen.getByTestId('event-image-with-focal-point'), 'error');
  const placeholder = screen.getByLabelText('Default image').props.source;
  leaveApp();
  await returnToApp();
  await setConnected(false);
  await pass(1000);
  expect(load).toHaveBeenCalled();
  // The placeholder is chosen at random, so the same source means that the failed attempt has not
  // mounted it anew.
  expect(screen.getByLabelText('Default image').props.source).toBe(placeholder);

  load.mockResolvedValue(true);
  await setConnected(true);
  await pass();
  expect(screen.getByTestId('event-image-with-focal-point').props.source).toEqual({ uri: '/a.png' });
});

it('tries a picture again that was under way when the user left the app', async () => {
  jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  render(<ImageWithFocalPoint source={{ uri: '/a.png' }} containerWidth={32} containerHeight={32} />);
  leaveApp();
  await returnToApp();
  // The error comes only after the return, so the placeholder shows first and the picture must be
  // back within the second that follows.
  fireEvent(screen.getByTestId('event-image-with-focal-point'), 'error');
  expect(screen.getByLabelText('Default image')).toBeOnTheScreen();
  await pass(1000);
  expect(screen.getByTestId('event-image-with-focal-point')).toBeOnTheScreen();
});

it('loads a picture only once that was lost while the user was away', async () => {
  // `spyOn` hands back a spy that is still in place from an earlier test, along with its calls.
  // The reset keeps them out of the count below.
  const load = jest.spyOn(Image, 'prefetch').mockReset().mockResolvedValue(true);
  render(<ImageWithFocalPoint source={{ uri: '/a.png' }} containerWidth={32} containerHeight={32} />);
  leaveApp();
  fireEvent(screen.getByTestId('event-image-with-focal-point'), 'error');
  await returnToApp();
  await pass(1000);
  expect(screen.getByTestId('event-image-with-focal-point')).toBeOnTheScreen();
  expect(load).toHaveBeenCalledTimes(1);
});

it('shows a cover, or a placeholder without one', () => {
  render(<ImageWithFallback url="https://img.example/a.png" />);
  fireEvent(screen.getByTestId('event-image'), 'error');
  expect(screen.getByLabelText('Default image')).toBeTruthy();
  // Only the URL that failed is remembered, so another one is drawn at once. An empty one counts
  // as no picture.
  screen.rerender(<ImageWithFallback url="https://img.example/b.png" />);
  expect(screen.getByLabelText('Event cover image')).toBeTruthy();
  screen.rerender(<ImageWithFallback url="" />);
  expect(screen.getByLabelText('Default image')).toBeTruthy();
});

it('names the picture of a card for screen readers', () => {
  render(<ImageWithFocalPoint source={{ uri: '/a.png' }} containerWidth={32} containerHeight={32} />);
  expect(screen.getByTestId('event-image-with-focal-point')).toHaveAccessibleName('Event cover image');
});
