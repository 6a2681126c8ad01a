/*
 * Draws the header's back arrow. When disabled it turns transparent, ignores presses and is hidden
 * from screen readers, yet it still takes up its space. The press event isn't passed on, so a
 * handler with other parameters can't receive it by mistake.
 */
import { useT } from 'attendee-common';
import { Icon, icons, Pressable } from 'pellucine';

interface BackButtonProps {
  onPress: () => void;
  /** Out of sight, but the header keeps its place. */
  disabled?: boolean;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

export function BackButton({
  onPress,
  disabled = false,
  accessibilityLabel,
  accessibilityHint,
}: BackButtonProps) {
  const t = useT();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? t('Back to previous screen')}
      accessibilityHint={accessibilityHint}
      aria-hidden={disabled}
      disabled={disabled}
      opacity={disabled ? 0 : 1}
      p="$2"
      hitSlop={4}
      onPress={() => onPress()}
    >
      <Icon as={icons.custom.ArrowChevronLeftLarge} size={20} />
    </Pressable>
  );
}
