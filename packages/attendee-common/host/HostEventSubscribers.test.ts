/*
 * Subscribes while the module is undefined and again once it is back. On iOS the first attempt
 * attaches nothing, so 'early' is lost; on Android the emitter works without the module and both
 * events arrive.
 */
import { NativeModules } from 'react-native';
import { host } from 'simulator/host';
import { poseAs } from '../testing';
import { HostEventSubscribers } from './HostEventSubscribers';
import { hostModules } from './hostModules';

it.each([
  ['ios', ['late']],
  ['android', ['early', 'late']],
] as const)('costs only events on %s when an older host lacks their module', (os, heardWithoutModule) => {
  poseAs(os);
  const lacking = jest.replaceProperty(NativeModules, 'FollowOrganizersBridge', undefined);
  const subscribers = new HostEventSubscribers('FollowOrganizersBridge', 'followedCreatorsEvent', () =>
    hostModules.FollowOrganizersBridge.addListener('followedCreatorsEvent'),
  );
  const heard: string[] = [];
  subscribers.subscribe(({ identifier }) => heard.push(identifier));
  host.send('followedCreatorsEvent', { identifier: 'early' });
  lacking.restore();

  // Only triggers another attempt to attach, through which the first subscriber hears 'late' on
  // iOS.
  subscribers.subscribe(() => {});
  host.send('followedCreatorsEvent', { identifier: 'late' });
  expect(heard).toEqual(heardWithoutModule);
});
