import 'app';
import { AppRegistry } from 'react-native';
import { Probe } from '../probe/Probe';

AppRegistry.registerComponent('Probe', () => Probe);
