/*
 * Checks that the followed guides form one list shared by all mounted hooks: a change through one
 * shows in the other, and ids stay unique. A sign-out empties the list, and a recent press
 * outweighs what the service sends. The list lives in the module, not in a component.
 */
import { act, renderHook } from '@testing-library/react-native';
import { host } from 'simulator/host';
import { useFollowingGuidesList } from './useFollowingGuidesList';

it('shows every change in every mounted place, without repeated ids', () => {
  const guide = renderHook(useFollowingGuidesList).result;
  const carousel = renderHook(useFollowingGuidesList).result;
  const follow = (change: () => void, expected: string[]) => {
    act(change);
    expect([guide.current.guideIds, carousel.current.guideIds]).toEqual([expected, expected]);
  };
  follow(() => guide.current.setGuidesList(['g1', 'g2', 'g1']), ['g1', 'g2']);
  follow(() => carousel.current.appendGuidesList(['g2', 'g3']), ['g1', 'g2', 'g3']);
  // Two changes before anything is drawn again keep each other's ids.
  follow(() => {
    guide.current.addGuide('g4');
    carousel.current.addGuide('g5');
  }, ['g1', 'g2', 'g3', 'g4', 'g5']);
  follow(() => carousel.current.removeGuide('g1'), ['g2', 'g3', 'g4', 'g5']);
  // A hook mounted later starts with the current list.
  expect(renderHook(useFollowingGuidesList).result.current.guideIds).toEqual(['g2', 'g3', 'g4', 'g5']);
});

it('is empty for the next user', () => {
  const { result } = renderHook(useFollowingGuidesList);
  // Somebody has to be signed in before a user can leave.
  act(() => host.send('authenticationStateEvent', { isAuthenticated: true, authToken: 'token' }));
  act(() => result.current.setGuidesList(['g1']));
  act(() => host.send('authenticationStateEvent', { isAuthenticated: false }));
  expect(result.current.guideIds).toEqual([]);
});

it("keeps what the user has just pressed when the service's older list arrives", () => {
  const { result } = renderHook(useFollowingGuidesList);
  act(() => result.current.setGuidesList(['g1', 'g2']));
  act(() => result.current.addGuide('g3'));
  act(() => result.current.removeGuide('g1'));
  // The service's list still has g1 and lacks g3; `withPresses` removes the one and adds the
  // other.
  act(() => result.current.setGuidesList(['g1', 'g2']));
  expect(result.current.guideIds).toEqual(['g2', 'g3']);

  // By now somebody may have changed it on another phone.
  jest.setSystemTime(Date.now() + 121_000);
  // The 121 seconds exceed `LONGEST_TASK`, so both presses are dropped and the service's list is
  // taken as it is.
  act(() => result.current.setGuidesList(['g1', 'g2']));
  expect(result.current.guideIds).toEqual(['g1', 'g2']);
});
