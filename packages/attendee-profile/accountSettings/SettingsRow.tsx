/*
 * Draws an outlined row with a small label above its value and, if given, an icon at the end. It
 * keeps no state and passes presses on to its caller.
 */
import { Icon, type IconComponent, Pressable, Text, VStack } from 'pellucine';

interface Props {
  label: string;
  /**
   * May be empty; the screen reader then hears the label alone.
   */
  value: string;
  icon?: IconComponent;
  /**
   * Blocks the press without fading the row, which `isDimmed` does, so a loading row keeps its
   * look.
   */
  disabled?: boolean;
  isDimmed?: boolean;
  onPress: () => void;
}

/** A value that is changed elsewhere. */
export function SettingsRow({ label, value, icon, disabled, isDimmed, onPress }: Props) {
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={value ? `${label}, ${value}` : label}
      disabled={disabled}
      onPress={onPress}
      flexDirection="row"
      alignItems="center"
      borderWidth={1}
      borderColor="$lightBorderStrong"
      borderRadius="$md"
      px="$3"
      py="$2"
      opacity={isDimmed ? 0.4 : 1}
    >
      <VStack flex={1}>
        <Text size="xs" lineHeight={16} color="$fgLightMuted">
          {label}
        </Text>
        {/* Without a value the line keeps its place. */}
        <Text lineHeight={24}>{value || ' '}</Text>
      </VStack>
      {icon && <Icon as={icon} />}
    </Pressable>
  );
}
