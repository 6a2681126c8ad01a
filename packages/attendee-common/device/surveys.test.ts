/*
 * Runs `surveys` against the simulator's host and checks which calls reach the Sprig module, with
 * a survey ready, with none, and without the module.
 */
import { NativeModules } from 'react-native';
import { host } from 'simulator/host';
import { surveys } from './surveys';

const scroll = { name: 'DISCOVERY_SCROLL', properties: { screen: 'feed' } };

afterEach(() => host.install());

it.each([true, false])('presents a survey only when one is ready (%s)', async hasSurvey => {
  host.state.hasSurvey = hasSurvey;
  expect(await surveys.trackAndPresent(scroll, () => true)).toBe(hasSurvey);
  // The event is tracked either way. It has no `userId`, so null is passed in its place.
  expect(host.callsOf('SprigBridge', 'track')).toEqual([['DISCOVERY_SCROLL', null, { screen: 'feed' }]]);
  expect(host.callsOf('SprigBridge', 'presentSurvey')).toHaveLength(hasSurvey ? 1 : 0);
});

it('does nothing on a host without the module', async () => {
  NativeModules.SprigBridge = undefined;
  surveys.configure('environment');
  surveys.setUserIdentifier('1');
  surveys.logout();
  expect(await surveys.trackAndPresent(scroll, () => true)).toBe(false);
});
