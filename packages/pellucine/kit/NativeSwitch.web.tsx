import { Platform, Switch, type SwitchProps } from 'react-native';

/**
 * The browser's switch in the size of a phone's, and off with the colour that iOS shows behind it. The control
 * inside it has the role and the state already.
 */
export function NativeSwitch({
  ios_backgroundColor,
  trackColor,
  style,
  accessibilityRole,
  accessibilityState,
  ...props
}: SwitchProps) {
  const off = (Platform.OS === 'ios' && ios_backgroundColor) || trackColor?.false;
  return <Switch {...props} trackColor={{ ...trackColor, false: off }} style={[{ height: 28 }, style]} />;
}
