import 'app';
import { AppRegistry } from 'react-native';
import { EventCards } from '../probe/EventCards';
import { Probe } from '../probe/Probe';
import { SessionProbe } from '../probe/SessionProbe';
import { SocialProbe } from '../probe/SocialProbe';
import { StackProbe } from '../probe/StackProbe';

const featureRoots = AppRegistry.getAppKeys();

AppRegistry.registerComponent('Probe', () => Probe);
AppRegistry.registerComponent('SessionProbe', () => SessionProbe);
AppRegistry.registerComponent('SocialProbe', () => SocialProbe);
AppRegistry.registerComponent('EventCards', () => EventCards);

export function replaceFeaturesWithProbes() {
  for (const name of featureRoots) {
    AppRegistry.registerComponent(name, () => props => <StackProbe name={name} {...props} />);
  }
}
