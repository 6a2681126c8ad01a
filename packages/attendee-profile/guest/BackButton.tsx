import { useGoBackOrClose, useT } from 'attendee-common';
import { Button, ButtonIcon, icons } from 'pellucine';

/** The way back in the header of a guest's screen. */
export function BackButton() {
  const t = useT();
  const goBack = useGoBackOrClose();
  return (
    <Button variant="link" hitSlop={8} accessibilityLabel={t('Go back')} onPress={goBack}>
      <ButtonIcon as={icons.ChevronLeft} color="$black" />
    </Button>
  );
}
