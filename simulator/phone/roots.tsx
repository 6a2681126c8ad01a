/*
 * Can put a StackProbe in the place of each root that was registered when this module loaded.
 */
import 'app';
import { AppRegistry } from 'react-native';
import { StackProbe } from '../probe/StackProbe';

/**
 * Read after the import of the app, whose roots would otherwise be missing from the list.
 */
const featureRoots = AppRegistry.getAppKeys();

export function replaceFeaturesWithProbes() {
  for (const name of featureRoots) {
    AppRegistry.registerComponent(name, () => props => <StackProbe name={name} {...props} />);
  }
}
