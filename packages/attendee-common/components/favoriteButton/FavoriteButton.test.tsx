/*
 * Checks that the heart changes before its caller answers for a signed-in user only.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { FavoriteButton } from './FavoriteButton';

it.each([
  { isAuthenticated: true, afterPress: 'Remove from favorites' },
  { isAuthenticated: false, afterPress: 'Add to favorites' },
])('turns over at once only for a signed-in user (%o)', ({ isAuthenticated, afterPress }) => {
  const onPress = jest.fn();
  const button = (isBookmarked: boolean) => (
    <FavoriteButton isAuthenticated={isAuthenticated} isBookmarked={isBookmarked} onPressBookmark={onPress} />
  );
  // Starts unsaved; the press must reach the caller in both cases.
  render(button(false));
  fireEvent.press(screen.getByRole('button', { name: 'Add to favorites' }));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getByRole('button', { name: afterPress })).toBeTruthy();
  // The caller now says "saved". For the signed-in user this agrees with what is shown already;
  // for the other the heart ignores it and stays as it was.
  screen.rerender(button(true));
  expect(screen.getByRole('button', { name: afterPress })).toBeTruthy();
});
