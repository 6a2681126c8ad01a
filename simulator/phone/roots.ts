/*
 * Loads the app and then registers four roots of the simulator's own, so that they can be mounted
 * by name like the app's features.
 */
import 'app';
import { AppRegistry } from 'react-native';
import { EventCards } from '../probe/EventCards';
import { FollowReminder } from '../probe/FollowReminder';
import { Probe } from '../probe/Probe';
import { SocialProbe } from '../probe/SocialProbe';

AppRegistry.registerComponent('Probe', () => Probe);
AppRegistry.registerComponent('SocialProbe', () => SocialProbe);
AppRegistry.registerComponent('EventCards', () => EventCards);
AppRegistry.registerComponent('FollowReminder', () => FollowReminder);
