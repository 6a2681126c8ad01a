/*
 * Draws a small bordered badge with the translated word "Friend", which the style puts in
 * capitals.
 */
import { useT } from 'attendee-common';
import { Box, Text } from 'pellucine';

export function FriendBadge() {
  const t = useT();
  return (
    <Box testID="friend-badge" borderWidth={1} borderColor="$borderLight300" rounded="$sm" px="$1.5">
      <Text size="2xs" fontFamily="$bold" textTransform="uppercase">
        {t('Friend')}
      </Text>
    </Box>
  );
}
