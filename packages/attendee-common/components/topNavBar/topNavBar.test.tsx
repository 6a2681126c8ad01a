/*
 * Runs the top bar and the scrolling page inside a real native stack, so the way back comes from
 * navigation state and not from a mock. The tests hand their content to `renderScreen`, which puts
 * it on the Page route, and then press, scroll or fire layout events and look at what the screen
 * offers. The cases cover the back button, the state kept by right-hand content, and the title and
 * sticky header of a scrolling page.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Children, type ComponentProps, type ReactNode, useState } from 'react';
import { Text } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { ScrollViewWithTopNavBar } from './ScrollViewWithTopNavBar';
import { TopNavBar } from './TopNavBar';

const Stack = createNativeStackNavigator();

function renderScreen(content: ReactNode, { isPushed = false } = {}) {
  // The last route is the one in view. With `isPushed` the state is Home, then Page, so
  // `canGoBack` is true; without it Page stands alone and no way back exists unless one is given.
  const routes = [...(isPushed ? [{ name: 'Home' }] : []), { name: 'Page' }];
  render(
    <NavigationContainer initialState={{ routes }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Home">{() => <Text>Home</Text>}</Stack.Screen>
        <Stack.Screen name="Page">{() => content}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

/**
 * Searches the tree anew at each call and gives null when nothing is found, so it serves for both
 * presence and absence.
 */
const title = (name: string) => screen.queryByRole('header', { name });

it('leads back from a pushed screen, and from a first one only where it is told how', () => {
  renderScreen(<TopNavBar title="Page" />, { isPushed: true });
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(title('Page')).toBeNull();
  expect(screen.getByText('Home')).toBeTruthy();
  screen.unmount();

  renderScreen(<TopNavBar title="Page" />);
  expect(screen.queryByTestId('back-button')).toBeNull();
  screen.unmount();

  const leave = jest.fn();
  renderScreen(<TopNavBar title="Page" overrideBackButtonBehavior={leave} />);
  fireEvent.press(screen.getByTestId('back-button'));
  expect(leave).toHaveBeenCalledTimes(1);
  expect(title('Page')).toBeTruthy();
});

describe('the right content', () => {
  function Counter() {
    const [count, setCount] = useState(0);
    return <Text onPress={() => setCount(count + 1)}>Pressed {count}</Text>;
  }

  it('may be a component with state', () => {
    renderScreen(<TopNavBar rightContent={[Counter]} />);
    fireEvent.press(screen.getByText('Pressed 0'));
    expect(screen.getByText('Pressed 1')).toBeTruthy();
  });

  // Pressing "Before" renders Page again with another `content` function. Its name and index stay
  // the same, so the slot keeps the key `0:content` and the counter inside stays mounted at 1.
  it('keeps its state when the screen passes a new render function', () => {
    function Page() {
      const [name, setName] = useState('Before');
      const content = () => (
        <>
          <Text onPress={() => setName('After')}>{name}</Text>
          <Counter />
        </>
      );
      return <TopNavBar rightContent={[content]} />;
    }
    renderScreen(<Page />);
    fireEvent.press(screen.getByText('Pressed 0'));
    fireEvent.press(screen.getByText('Before'));
    expect(screen.getByText('After')).toBeTruthy();
    expect(screen.getByText('Pressed 1')).toBeTruthy();
  });
});

describe('a page that scrolls', () => {
  const page = (props?: Partial<ComponentProps<typeof ScrollViewWithTopNavBar>>) => (
    <ScrollViewWithTopNavBar title="All settings" collapsedTitle="Settings" {...props}>
      <Text>First setting</Text>
    </ScrollViewWithTopNavBar>
  );
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByTestId('scroll-view'), { nativeEvent: { contentOffset: { x: 0, y } } });

  it('shows the title in the bar once the large one has been scrolled away', () => {
    renderScreen(page(), { isPushed: true });
    // No layout is measured in a test, so the height of the large title has to be reported by
    // hand.
    fireEvent(screen.getByText('All settings'), 'layout', {
      nativeEvent: { layout: { height: 48 } },
    });

    expect(title('Settings')).toBeNull();
    // The comparison is strict: at an offset of 48 a title 48 high has only just gone, and the
    // bar's title appears from 49.
    scrollTo(48);
    expect(title('Settings')).toBeNull();
    scrollTo(49);
    expect(title('Settings')).toBeTruthy();
    scrollTo(10);
    expect(title('Settings')).toBeNull();
  });

  it.each([true, false])('pins the sticky header (pushed: %s)', isPushed => {
    renderScreen(page({ stickyHeader: <Text>This week</Text> }), { isPushed });
    const scrollView = screen.getByTestId('scroll-view');
    // `stickyHeaderIndices` counts the children without the empty ones. `Children.toArray` drops
    // null and false as well, so the index points at the same child here.
    const [content] = scrollView.children as ReactTestInstance[];
    const [pinned] = scrollView.props.stickyHeaderIndices;
    expect(Children.toArray(content?.props.children)[pinned]).toHaveProperty('props.children', 'This week');
  });
});
