/*
 * Runs the toast hook in a full test root and reads the toasts from the screen, to check how the
 * two kinds share it and where the saved-event toast leads.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { pass, TestRoot } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { mapEventForAutocomplete } from '../../../data/suggestions/mapEventForAutocomplete';
import { useShowToast } from './useShowToast';

const messages = () => screen.queryAllByRole('alert').map(toast => toast.props.accessibilityLabel);

it('piles up location toasts, and a saved-event toast replaces them all', async () => {
  const { result } = renderHook(useShowToast, { wrapper: TestRoot });
  await pass();
  act(() => result.current.showLocationToast('London', 5000));
  act(() => result.current.showLocationToast('Paris', 5000));
  await pass(1000);
  // Sorted, because the order of the toasts on screen isn't part of what is tested.
  expect(messages().sort()).toEqual(['London', 'Paris']);

  act(() => result.current.showFavoriteEventToast(false, mapEventForAutocomplete({ id: '1' }, false)));
  await pass(1000);
  // Only 2000 of the location toasts' 5000 have passed, so they are gone because they were
  // replaced, not because they ran out.
  expect(messages()).toEqual(['Removed from saved events']);
  fireEvent.press(screen.getByText('View All'));
  await pass();
  expect(host.callsOf('NativeNavigation', 'navigateTo')[0]?.[0]).toBe('/saved');
});
