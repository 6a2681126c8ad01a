/*
 * A small lime label around the translated word "NEW", as large as its text and padding.
 */
import { useT } from 'attendee-common';
import { Box, Text } from 'pellucine';

export function FriendsNewBadge() {
  const t = useT();
  return (
    <Box px="$1.5" py="$0.5" borderRadius="$sm" bg="#C5F74F">
      <Text size="xs" bold>
        {t('NEW')}
      </Text>
    </Box>
  );
}
