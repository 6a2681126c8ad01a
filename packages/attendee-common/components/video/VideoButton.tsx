/*
 * Draws an icon in a round press target and passes the remaining `Pressable` props through, so the
 * caller supplies handler, label and test ID.
 */
import { Icon, type IconComponent } from 'pellucine';
import { Pressable, type PressableProps, StyleSheet } from 'react-native';
import { color } from '../../palette/color';

interface Props extends Omit<PressableProps, 'children' | 'style'> {
  icon: IconComponent;
  iconTestID?: string;
  accessibilityLabel: string;
}

/** A small round button that lies on a video. */
export function VideoButton({ icon, iconTestID, ...pressable }: Props) {
  // The order of the props matters: a caller may replace the role and `hitSlop`, but not the
  // style, which comes last. By default the 24-point button takes presses across 44 points.
  return (
    <Pressable accessibilityRole="button" hitSlop={10} {...pressable} style={styles.button}>
      <Icon as={icon} testID={iconTestID} size="2xs" color={color.background.fgInverse} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: {
    width: 24,
    height: 24,
    padding: 4,
    borderRadius: 12,
    backgroundColor: color.background.inverseBgTransparent,
  },
});
