/*
 * Shows a shortened count in heavier type before its label, both inside one pressable, so that a
 * press on either counts. A disabled one looks the same but ignores presses.
 */
import { locales } from 'attendee-common';
import { Pressable, Text } from 'pellucine';
import { getAbbreviatedNumberByLocale } from './getAbbreviatedNumberByLocale';

interface CountDisplayProps {
  count: number;
  label: string;
  disabled?: boolean;
  onPress: () => void;
}

export function CountDisplay({ count, label, disabled = false, onPress }: CountDisplayProps) {
  // Undefined where the list of preferred locales is empty; Intl.NumberFormat then falls back to
  // the runtime's default locale.
  const locale = locales.preferred()[0]?.languageTag;
  return (
    <Pressable accessibilityRole="button" hitSlop={HIT_SLOP} disabled={disabled} onPress={onPress}>
      <Text>
        <Text fontFamily="$medium" $android-fontFamily="$bold">
          {`${getAbbreviatedNumberByLocale(count, locale)} `}
        </Text>
        {label}
      </Text>
    </Pressable>
  );
}

/** Half the gap to the next count at the sides. */
const HIT_SLOP = { top: 13, bottom: 13, left: 6, right: 6 };
