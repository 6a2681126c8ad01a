import { font, useT } from 'attendee-common';
import { Card, Text } from 'pellucine';
import { isNewUser } from './isNewUser';

export function FriendsNewBadge({ createdAt }: { createdAt?: number }) {
  const t = useT();
  if (!createdAt || !isNewUser(createdAt)) return null;
  return (
    <Card variant="filled" bg="#C5F74F" px="$1.5" py="$0.5" borderRadius={4}>
      <Text size="2xs" bold $android-fontFamily={font.family.black}>
        {t('NEW', { _context: 'Badge beside a person who joined recently' })}
      </Text>
    </Card>
  );
}
