/*
 * Checks two small lookups: the survey environment for a build variant, and the user id for a
 * guest, a signed-in user and a failing host. The spies replace a host call only once, so later
 * calls reach the real method again.
 */
import { EnvironmentModule, UserProfileModule } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { signIn } from 'attendee-common/testing';
import { people } from 'simulator/services';
import { fetchUserId } from './fetchUserId';
import { getSprigEnvironmentId } from './getSprigEnvironmentId';

it.each([
  ['release', 'release'],
  ['beta', 'other'],
] as const)('gives a %s build the %s survey environment', async (variant, id) => {
  jest.spyOn(EnvironmentModule, 'buildVariant').mockResolvedValueOnce(variant);
  expect(await getSprigEnvironmentId()).toBe(settings.sprig.environmentIds[id]);
});

it('finds no user id for a guest, or when the host fails', async () => {
  expect(await fetchUserId()).toBeUndefined();
  await signIn(people.maya);
  expect(await fetchUserId()).toBe(people.maya.id);
  // Maya is still signed in, so undefined can only come from the rejected call, which fetchUserId
  // catches.
  jest.spyOn(UserProfileModule, 'getUser').mockRejectedValueOnce(new Error('refused'));
  expect(await fetchUserId()).toBeUndefined();
});
