/*
 * Runs the whole profile hook against a simulated host and backend, and checks what it gathers,
 * shares and keeps. Each test starts with Maya signed in, three followed organizers and an emptied
 * query client, which the hooks rendered in that test share as separate screens would. Faults and
 * overridden replies make the services fail, and the length of each wait decides whether a test
 * looks before or after a request has ended.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { LocationType, UserLocation } from 'attendee-common';
import { pass, signIn } from 'attendee-common/testing';
import type { ReactNode } from 'react';
import { host } from 'simulator/host';
import { backend, organizers, people } from 'simulator/services';
import { profileQueryClient } from '../profileQueryClient';
import { useUserProfileData } from './useUserProfileData';

const { maya, jonas } = people;
const PRIVATE_PROFILE = 'GET /profile/api/users/me/private-profile';
const FOLLOWING = 'GET /destination/users/:id/following';

const chicago = {
  place_id: '85940195',
  name: 'Chicago',
  location_slug: 'il--chicago',
  coordinates: { latitude: 41.88, longitude: -87.63 },
  timezone: 'America/Chicago',
  location_type: LocationType.google_place_selection,
};

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={profileQueryClient}>{children}</QueryClientProvider>
);

/**
 * Waits 2000 ms after mounting, so that the first requests, and the repeat of one that failed,
 * have ended before a test looks.
 */
async function renderData(initialProps: Parameters<typeof useUserProfileData>[0]) {
  const rendered = renderHook(useUserProfileData, { wrapper, initialProps });
  await pass(2000);
  return rendered;
}

const forMaya = { token: maya.token, loggedIn: true };

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  // The client outlives the mounted hooks, so without this a test would begin with the data of the
  // one before.
  profileQueryClient.clear();
  await signIn(maya);
  const { harbour, trailClub, newcomer } = organizers;
  host.setFollowedOrganizers([harbour.id, trailClub.id, newcomer.id]);
});

it('gathers what the services know of the user', async () => {
  const { result } = await renderData(forMaya);
  expect(result.current).toMatchObject({
    isLoading: false,
    isError: false,
    userData: {
      userId: maya.id,
      name: 'Maya Lindqvist',
      firstName: 'Maya',
      lastName: 'Lindqvist',
      email: maya.email,
      location: { name: 'New York' },
      // Three organizers, whom the service lists on two pages, and five friends.
      followingCount: 8,
      followersCount: 4,
    },
  });
  expect(result.current.userData?.attendedEvents).toBeGreaterThan(0);
  // An empty continuation asks for the first page, whose reply names the second.
  expect(backend.requestsTo(FOLLOWING).map(({ data }) => data.continuation)).toEqual(['', 'from-2']);
  expect(backend.requestsTo(PRIVATE_PROFILE)[0]?.headers.authorization).toBe(`Bearer ${maya.token}`);
});

it('shares the private profile with screens that may not request it', async () => {
  // Without a token this hook's private query stays disabled, yet it watches the same key and so
  // receives what Maya's hook loads below.
  const other = await renderData(undefined);
  expect(other.result.current).toMatchObject({ isLoading: false, userData: { followersCount: undefined } });
  expect(backend.requestsTo(PRIVATE_PROFILE)).toHaveLength(0);
  await renderData(forMaya);
  expect(other.result.current.userData?.followersCount).toBe(4);
});

it('refetches everything once for all screens when the location changes', async () => {
  backend.faults.set(PRIVATE_PROFILE, { status: 503 });
  const { result } = await renderData(forMaya);
  await renderData(undefined);
  // The organizers have loaded, but the total also needs the number of friends from the failed
  // private profile, so it is undefined rather than 3.
  expect(result.current.userData).toMatchObject({
    name: 'Maya Lindqvist',
    followersCount: undefined,
    followingCount: undefined,
  });
  backend.faults.clear(PRIVATE_PROFILE);

  for (const name of ['Chicago', 'Boston']) {
    backend.requests = [];
    await act(() => UserLocation.set({ ...chicago, name }));
    await pass(2000);
    expect(result.current.userData).toMatchObject({ location: { name }, followersCount: 4 });
    // Both mounted hooks hear of the change; the second joins the request that the first has
    // started.
    expect(backend.requests.filter(({ path }) => path === '/users/me')).toHaveLength(1);
    expect(backend.requestsTo(PRIVATE_PROFILE)).toHaveLength(1);
  }
});

it.each([null, 'text', { status_code: 500 }])(
  'keeps what it knows when the services return %j',
  async body => {
    const { result, rerender } = await renderData(forMaya);
    const { userData: known } = result.current;
    jest.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json(body) as never);
    host.override('HTTPClientBridge', 'get', async () => body);
    // The changed token by itself refetches the private profile; refetchAll asks for the rest.
    rerender({ token: `${maya.token}.1`, loggedIn: true });
    act(() => result.current.refetchAll());
    await pass(2000);
    expect(result.current).toMatchObject({ isError: false, userData: known });
    jest.restoreAllMocks();
  },
);

// Neither reply has a total for the past orders, nor an organizer that can be read, so both
// queries fail and must keep their earlier data.
it.each([{ profiles: 'text' }, { profiles: [{ name: 'Without an id' }] }])(
  'keeps its counts when the platform returns %j',
  async response => {
    const { result } = await renderData(forMaya);
    const { attendedEvents, followingCount } = result.current.userData ?? {};
    host.override('HTTPClientBridge', 'get', async () => response);
    act(() => result.current.refetchAll());
    await pass(2000);
    expect(result.current.userData).toMatchObject({ attendedEvents, followingCount });
  },
);

it('has nothing to wait for while a failed request is repeated', async () => {
  backend.faults.set(PRIVATE_PROFILE, { status: 503 });
  const { result } = await renderData(forMaya);
  // The private query has failed and holds no data, so repeating it counts as loading, but not as
  // a first load.
  act(() => result.current.refetchAll());
  await pass();
  expect(result.current).toMatchObject({ isLoading: true, isFirstLoad: false });
});

it('refetches the private profile for a new token of the same user', async () => {
  const { rerender } = await renderData(forMaya);
  expect(backend.requestsTo(PRIVATE_PROFILE)).toHaveLength(1);
  rerender({ token: `${maya.token}.1`, loggedIn: true });
  await pass(2000);
  expect(backend.requestsTo(PRIVATE_PROFILE)).toHaveLength(2);
});

// Failed requests leave the name in error and hanging ones leave it loading, so isError differs.
// Maya's data must be gone either way.
it.each(['fail', 'hang'] as const)('shows nothing of a former user while the requests %s', async fault => {
  const { result, rerender } = await renderData(forMaya);
  for (const endpoint of ['GET /users/me', FOLLOWING, PRIVATE_PROFILE])
    backend.faults.set(endpoint, fault === 'hang' ? 'hang' : { status: 500 });
  await signIn(jonas);
  rerender({ token: jonas.token, loggedIn: true });
  await pass(5000);
  expect(result.current).toMatchObject({ userData: undefined, isError: fault === 'fail' });
});
