import { render, screen } from '@testing-library/react-native';
import type { ScrollViewProps } from 'react-native';

// What `patches/` changes in React Native. Jest's preset replaces the component by one without its defaults.
const { default: ScrollView } = jest.requireActual<{ default: React.ComponentType<ScrollViewProps> }>(
  'react-native/Libraries/Components/ScrollView/ScrollView',
);

it.each<[ScrollViewProps, boolean]>([
  [{}, true],
  [{ horizontal: true }, false],
  [{ horizontal: true, scrollsToTop: true }, true],
  [{ scrollsToTop: false }, false],
])("with %j, takes the tap on iOS's status bar: %s", (props, expected) => {
  render(<ScrollView {...props} testID="view" />);
  expect(screen.getByTestId('view').props.scrollsToTop).toBe(expected);
});
