/*
 * Checks the loader's placeholder shapes as flattened native styles, and that its animation ends
 * by itself.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { ContentLoader } from './ContentLoader';
import { Circle, Rect } from './shapes';

test('draws its shapes in both colours', () => {
  render(
    <ContentLoader
      testID="loader"
      width={200}
      height={60}
      backgroundColor="#111111"
      foregroundColor="#222222"
    >
      <Rect x="10%" width="50" height={12} rx={4} />
      <Circle cx={30} cy={20} r={5} />
    </ContentLoader>,
  );
  const loader = screen.getByTestId('loader');
  expect(StyleSheet.flatten(loader.props.style)).toMatchObject({ width: 200, height: 60 });

  // The wrapping views have no background colour, so this leaves just the shapes. The foreground
  // copy comes first because it lies beneath the fading one.
  const shapes = hostViews(loader).filter(style => style.backgroundColor);
  expect(shapes).toMatchObject(
    ['#222222', '#111111'].flatMap(backgroundColor => [
      { left: '10%', top: 0, width: 50, height: 12, borderRadius: 4, backgroundColor },
      { left: 30, top: 20, marginLeft: -5, marginTop: -5, width: 10, height: 10, backgroundColor },
    ]),
  );
});

test('rounds a rectangle by a percentage', () => {
  render(<Rect width={20} height={20} rx="50%" />);
  expect(screen.root).toHaveStyle({ borderRadius: '50%' });
});

// The beat stops after 50 rounds of 2 × 900 ms, which is 90 seconds. An endless loop would keep a
// timer pending.
test('comes to rest when the content never arrives', () => {
  render(<ContentLoader height={10} />);
  jest.runAllTimers();
  expect(jest.getTimerCount()).toBe(0);
});

/**
 * Elements with a string type are native ones; components would repeat their styles.
 */
const hostViews = (root: ReactTestInstance) =>
  root.findAll(node => typeof node.type === 'string').map(node => StyleSheet.flatten(node.props.style) ?? {});
