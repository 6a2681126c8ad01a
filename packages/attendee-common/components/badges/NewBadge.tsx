/*
 * Draws the translated word NEW on a small bright chip, in a font family of its own on Android.
 */
import { Box, Text } from 'pellucine';
import { font } from '../../palette/font';
import { useT } from '../../translations/useT';

export function NewBadge() {
  const t = useT();
  return (
    <Box px="$1.5" py="$0.5" borderRadius="$sm" bg="#C5F74F">
      <Text size="xs" bold $android-fontFamily={font.family.black}>
        {t('NEW', { _comment: 'Badge beside a person who joined recently, or a new entry of a menu' })}
      </Text>
    </Box>
  );
}
