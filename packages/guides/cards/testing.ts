/*
 * Helpers for the guides tests: they reset what tests share, bring cards past the measuring of
 * their titles, and read hooks and host calls. `shownTitles` changes the screen as well as reading
 * it, whereas `skeletonCount` counts what is there at the moment.
 */
import { fireEvent, renderHook, screen } from '@testing-library/react-native';
import { useCommonDataStore, useFollowingGuidesList } from 'attendee-common';
import { signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { people } from 'simulator/services';
import { resetCircuitBreaker } from '../data/bff/createGuidesRetryConfig';

/** A change of user empties the store and the followed list. */
export async function resetSharedState() {
  resetCircuitBreaker();
  // Signing in first makes the sign-out a real change of user, even if nobody was signed in.
  await signIn(people.jonas);
  await signOut();
}

/** The titles on the cards, once each has been measured as one line. */
export function shownTitles() {
  for (const copy of screen.root.findAll(
    ({ type, props }) => String(type) === 'Text' && props.onTextLayout,
  )) {
    fireEvent(copy, 'textLayout', { nativeEvent: { lines: [{ text: copy.props.children }] } });
  }
  return screen
    .queryAllByTestId(/^jubrel_name_/)
    .map(line => line.find(({ type }) => String(type) === 'Text').props.children);
}

export const titlesOf = (...guides: { name: string }[]) => guides.map(({ name }) => name.toUpperCase());

/**
 * Matches by function name, so a renamed skeleton component would count as 0.
 */
export const skeletonCount = () =>
  screen.root.findAll(({ type }) => typeof type === 'function' && type.name === 'GuideItemSkeleton').length;

export const commonStore = () => readOnce(useCommonDataStore);
export const followedList = () => readOnce(useFollowingGuidesList);

/**
 * The hook is unmounted at once, so the result is a snapshot that doesn't follow later changes.
 */
function readOnce<Result>(hook: () => Result) {
  const { result, unmount } = renderHook(hook);
  unmount();
  return result.current;
}

export const hostLinks = () => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path);

export const traceCalls = () =>
  host.calls.map(({ method }) => method).filter(method => method.endsWith('Trace'));
