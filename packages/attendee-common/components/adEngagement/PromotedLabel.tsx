/*
 * Shows the tag of an ad as a button that opens a popover with an explanation. It needs no record
 * of the listing and reports nothing, so it also works for an event that came without one.
 */
import {
  icons,
  Text as PellucineText,
  Popover,
  PopoverBackdrop,
  PopoverBody,
  PopoverContent,
  theme,
} from 'pellucine';
import { Pressable, StyleSheet, Text } from 'react-native';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';
import { SignalIcon } from '../badges/SignalIcon';

/** Says that an event is an ad, and on a press what that means. */
export function PromotedLabel() {
  const t = useT();
  // Serves as the visible text and as the button's name. The inner `Text` is hidden from screen
  // readers, so that they don't read it twice.
  const label = t('PROMOTED', { context: 'Tag for an ad' });
  return (
    <Popover
      placement="bottom left"
      trigger={trigger => (
        <Pressable
          {...trigger}
          accessibilityRole="button"
          accessibilityLabel={label}
          accessibilityHint={t('Shows more details about promoted content')}
          hitSlop={12}
          style={styles.tag}
        >
          <Text aria-hidden style={styles.label}>
            {label}
          </Text>
          <SignalIcon
            icon={icons.custom.SignalPromoted}
            color={color.background.fgTertiary}
            box={16}
            size={16 * 0.66}
          />
        </Pressable>
      )}
    >
      <PopoverBackdrop />
      <PopoverContent>
        <PopoverBody>
          <PellucineText size="sm">
            {t('Business owners and event organizers paid for these ads')}
          </PellucineText>
        </PopoverBody>
      </PopoverContent>
    </Popover>
  );
}

/**
 * The negative margins give back what the height for touch adds: 44 - 2 × 8 leaves 28 in the
 * layout.
 */
const styles = StyleSheet.create({
  // The button is higher than what it shows.
  tag: { flexDirection: 'row', alignItems: 'center', minWidth: 44, minHeight: 44, marginVertical: -8 },
  label: {
    color: color.background.fgTertiary,
    fontFamily: theme.config.tokens.fonts.bold,
    fontSize: 9,
    lineHeight: 9.9,
    letterSpacing: 0.27,
  },
});
