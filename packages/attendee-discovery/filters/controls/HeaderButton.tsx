/*
 * Renders a square icon button for a top bar, such as the back and close buttons of the date
 * picker. The icon is hidden from accessibility, so the caller's label has to name the button.
 */
import { TOP_BAR_HEIGHT } from 'attendee-common';
import { type IconComponent, PellucineIcon } from 'pellucine';
import { Pressable, StyleSheet } from 'react-native';
import { MIN_TOUCH_SIZE } from './MIN_TOUCH_SIZE';

interface Props {
  icon: IconComponent;
  iconSize: number;
  accessibilityLabel: string;
  accessibilityHint: string;
  testID: string;
  onPress: () => void;
}

export function HeaderButton({ icon, iconSize, ...props }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      style={({ pressed }) => [styles.button, pressed && styles.pressed]}
    >
      <PellucineIcon as={icon} size={iconSize} aria-hidden />
    </Pressable>
  );
}

/**
 * The margin fills up the bar's height: in a bar of 56, a button of 44 gets 6 on each side.
 */
const styles = StyleSheet.create({
  button: {
    width: MIN_TOUCH_SIZE,
    height: MIN_TOUCH_SIZE,
    margin: (TOP_BAR_HEIGHT - MIN_TOUCH_SIZE) / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
});
