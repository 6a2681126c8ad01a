export { Switch as NativeSwitch } from 'react-native';
