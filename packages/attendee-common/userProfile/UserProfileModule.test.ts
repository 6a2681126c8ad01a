/*
 * Checks against a simulated host how UserProfileModule passes on the host's answers and events.
 */
import { host } from 'simulator/host';
import { UserProfileModule } from './UserProfileModule';

// Only null stays null, for "not known"; undefined goes through Boolean and becomes false.
it.each([
  [null, null],
  [undefined, false],
  [true, true],
  [false, false],
])('takes %s of the host for %s contacts', async (answer, expected) => {
  host.override('UserProfileBridge', 'hasContacts', async () => answer);
  expect(await UserProfileModule.hasContacts()).toBe(expected);
});

it('hands profile events to its subscribers until they leave', () => {
  const subscriber = jest.fn();
  const unsubscribe = UserProfileModule.subscribe(subscriber);
  host.send('userProfileEvent', { name: 'Maya' });
  unsubscribe();
  host.send('userProfileEvent', { name: 'Noor' });
  // The second event comes after the subscriber has left, so one call remains.
  expect(subscriber.mock.calls).toEqual([[{ name: 'Maya' }]]);
});
