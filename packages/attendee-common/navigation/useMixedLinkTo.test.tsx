/*
 * Checks where a link ends up: in the caller's own stack, or at the host. `Caller` hands the
 * hook's function out of the tree, so that the tests can call it like an event handler would.
 */
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { host } from 'simulator/host';
import { TestStack } from '../testing';
import { MixedNavigationContainer } from './MixedNavigationContainer';
import type { Linking } from './stateFromPath';
import { useMixedLinkTo } from './useMixedLinkTo';

let linkTo: ReturnType<typeof useMixedLinkTo>;
const takeLinkTo = (given: typeof linkTo) => {
  linkTo = given;
};
const Caller = () => {
  takeLinkTo(useMixedLinkTo());
  return null;
};

function mount(linking?: Linking) {
  render(
    <MixedNavigationContainer identifier="guides" linking={linking}>
      <TestStack screens={{ Home: Caller, Guide: undefined }} />
    </MixedNavigationContainer>,
  );
}

const toHost = () => host.callsOf('NativeNavigation', 'navigateTo');

// The expected text is the route's name and its params. `g%2F1` arrives decoded, and with the
// table `g1` comes from the path and `view` from the query.
it.each<[string, string, Linking | undefined, string]>([
  ['by route name', '/Guide?id=g%2F1', undefined, 'Guide {"id":"g/1"}'],
  [
    'by the table of paths',
    '/guide/g1?view=list',
    { prefixes: [], config: { screens: { Guide: 'guide/:id' } } },
    'Guide {"id":"g1","view":"list"}',
  ],
])('follows a path of the own stack in place, %s, without the parameters', (_how, path, linking, shown) => {
  mount(linking);
  // `bookmarkEvent` is for the host only, so it must not show up among the route's params.
  act(() => linkTo(path, { bookmarkEvent: '1' }));
  expect(screen.getByText(shown)).toBeVisible();
  expect(toHost()).toEqual([]);
});

// None of these yields a first route that the stack knows, so Home stays as it was.
it.each(['/signin', '/event?id=1', '/'])('hands %s to the host with its parameters', path => {
  mount();
  act(() => linkTo(path, { bookmarkEvent: '1' }));
  expect(toHost()).toEqual([[path, { bookmarkEvent: '1' }]]);
  expect(screen.getByText('Home {}')).toBeVisible();
});

it('warns outside every container, each time, and hands everything to the host', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { result, rerender } = renderHook(useMixedLinkTo);
  rerender({});
  // One warning for each of the two renders; calling the function adds the third.
  expect(warn).toHaveBeenCalledTimes(2);
  result.current('/Guide', { from: 'card' });
  expect(warn).toHaveBeenCalledTimes(3);
  expect(toHost()).toEqual([['/Guide', { from: 'card' }]]);
  warn.mockRestore();
});
