/*
 * Draws the share icon as a button and leaves the sharing to `onPress`; the icon has no text, so a
 * translated label names it for screen readers.
 */
import { useT } from 'attendee-common';
import { Button, ButtonIcon, icons } from 'pellucine';

export function ShareButton({ onPress }: { onPress: () => void }) {
  const t = useT();
  return (
    <Button
      size="sm"
      variant="link"
      hitSlop={4}
      accessibilityLabel={t('Share organizer profile')}
      onPress={onPress}
    >
      <ButtonIcon as={icons.custom.ActionShare} color="$black" />
    </Button>
  );
}
