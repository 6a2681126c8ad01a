/*
 * Draws the chevron that leads one step back, with a translated label and hint for screen readers.
 * When disabled it becomes fully transparent instead of being left out, so the header's row keeps
 * its layout.
 */
import { useT } from 'attendee-common';
import { Icon, icons, Pressable } from 'pellucine';

export function BackButton({ onPress, disabled = false }: { onPress: () => void; disabled?: boolean }) {
  const t = useT();
  return (
    <Pressable
      testID="back-button"
      accessibilityRole="button"
      accessibilityLabel={t('Back', { _comment: 'For accessibility purposes: the back button' })}
      accessibilityHint={t('Navigate to previous screen', {
        _comment: 'For accessibility purposes: what the back button does',
      })}
      disabled={disabled}
      opacity={disabled ? 0 : 1}
      p="$2"
      hitSlop={4}
      onPress={onPress}
    >
      <Icon as={icons.custom.ArrowChevronLeftLarge} size={20} />
    </Pressable>
  );
}
