import { useT } from 'attendee-common';
import { Text } from 'pellucine';

export function ScreenTitle() {
  const t = useT();
  return (
    <Text size="2xl" fontFamily="$bold" px="$4" pt="$2" pb="$3">
      {t('Tickets')}
    </Text>
  );
}
