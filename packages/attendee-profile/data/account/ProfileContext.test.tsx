/*
 * Tests the profile context against the simulated backend: what it knows of the password before
 * and after look-ups, and what it drops when another user signs in. openContext gives each test an
 * emptied cache with Maya signed in. Faults set on the look-up route make requests fail or hang
 * until they are cleared.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { pass, signIn } from 'attendee-common/testing';
import type { ReactNode } from 'react';
import { backend, people } from 'simulator/services';
import { profileQueryClient } from '../profileQueryClient';
import { ProfileContextProvider, useProfileContext } from './ProfileContext';

const { maya, jonas } = people;
const LOOKUP = 'POST /users/lookup';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
afterEach(() => jest.restoreAllMocks());

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={profileQueryClient}>
    <ProfileContextProvider>{children}</ProfileContextProvider>
  </QueryClientProvider>
);

async function openContext() {
  // The query client is shared by the whole module, so answers cached in one test would otherwise
  // still be there in the next.
  profileQueryClient.clear();
  await signIn(maya);
  const { result } = renderHook(useProfileContext, { wrapper });
  return {
    state: () => result.current,
    async check(email: string) {
      // The promise is dropped on purpose: awaiting a look-up that hangs would block the test.
      act(() => void result.current.checkSoftAccount(email));
      await pass();
    },
  };
}

it('knows of no password until the first answer, and keeps the last one when a look-up fails', async () => {
  const { state, check } = await openContext();
  expect(state()).toMatchObject({ hasPassword: false, isPasswordKnown: false });
  await check(maya.email);
  expect(state()).toMatchObject({ hasPassword: true, isPasswordKnown: true });
  backend.faults.set(LOOKUP, { status: 500 });
  await check(maya.email);
  // prefetchQuery swallows the failure and leaves the cached true in place.
  expect(state().hasPassword).toBe(true);
  backend.faults.clear();
  await check(jonas.email);
  // This false comes from an answer, as Jonas has no password; isPasswordKnown tells it apart from
  // the false at the start.
  expect(state()).toMatchObject({ hasPassword: false, isPasswordKnown: true });
});

it('takes the answer of the latest look-up only', async () => {
  const { state, check } = await openContext();
  backend.faults.set(LOOKUP, 'hang');
  await check(maya.email);
  // Cancels Maya's hanging look-up before starting its own. Her answer would be true, so the false
  // expected below shows that only the one for Jonas counted.
  await check(jonas.email);
  backend.faults.clear();
  await pass();
  expect(state()).toMatchObject({ hasPassword: false, isPasswordKnown: true });
});

it('forgets the former user, also what is still on its way', async () => {
  const { state, check } = await openContext();
  act(() => state().setLocalAvatar('file:///maya.jpg'));
  backend.faults.set(LOOKUP, 'hang');
  await check(maya.email);
  // Maya's look-up is still hanging when the account changes, so its late answer must not count
  // for Jonas.
  await signIn(jonas);
  backend.faults.clear();
  await pass();
  expect(state()).toMatchObject({ isPasswordKnown: false, localAvatar: null });
});
