import { useT } from 'attendee-common';
import { Button, ButtonIcon, icons } from 'pellucine';

/** The way back in the header of a guest's screen. */
export function BackButton({ onPress }: { onPress: () => void }) {
  const t = useT();
  return (
    <Button variant="link" hitSlop={8} accessibilityLabel={t('Go back')} onPress={onPress}>
      <ButtonIcon as={icons.ChevronLeft} color="$black" />
    </Button>
  );
}
