/*
 * Draws the switch for browsers in one of two looks, chosen once as the module loads. Neither
 * keeps a state of its own here: `value` comes from the caller.
 */
import { Platform, Pressable, StyleSheet, Switch, type SwitchProps, View } from 'react-native';

/** The browser's own switch looks like Android's; iOS has another. */
export const NativeSwitch = Platform.OS === 'ios' ? IosSwitch : AndroidSwitch;

/**
 * Takes `onChange` out so that it doesn't reach the `Pressable`; a press reports the opposite of
 * `value`.
 */
function IosSwitch({
  ios_backgroundColor,
  trackColor,
  thumbColor,
  value,
  onChange: _,
  onValueChange,
  style,
  ...props
}: SwitchProps) {
  return (
    <Pressable
      {...props}
      aria-checked={value}
      onPress={() => onValueChange?.(!value)}
      style={[
        style,
        styles.track,
        { backgroundColor: (value ? trackColor?.true : ios_backgroundColor) ?? undefined },
      ]}
    >
      <View style={[styles.thumb, value && styles.thumbOn, { backgroundColor: thumbColor }]} />
    </Pressable>
  );
}

/** The control inside has the role and the state already. */
function AndroidSwitch({ style, accessibilityRole, accessibilityState, ...props }: SwitchProps) {
  // The caller's style comes last and can replace the height.
  return <Switch {...props} style={[{ height: 28 }, style]} />;
}

/**
 * The thumb travels what the track leaves free: 51 wide, less 2 × 2 padding and the thumb's 27, is
 * 20.
 */
const styles = StyleSheet.create({
  track: { width: 51, height: 31, padding: 2, borderRadius: 16 },
  thumb: {
    width: 27,
    height: 27,
    borderRadius: 14,
    boxShadow: '0 2px 4px #00000033',
    transitionProperty: 'transform',
    transitionDuration: '200ms',
  } as object,
  thumbOn: { transform: [{ translateX: 20 }] },
});
