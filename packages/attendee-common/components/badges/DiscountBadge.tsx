/*
 * Draws a discount as an icon and one line of text in the same colour, without a ground of its
 * own. The caller brings the finished texts; the icon is the same for all types of discount.
 */
import { icons, theme } from 'pellucine';
import { Platform, StyleSheet, Text, View } from 'react-native';
import { color } from '../../palette/color';
import { font } from '../../palette/font';
import type { DiscountBadgeData } from './DiscountBadgeType';
import { SignalIcon } from './SignalIcon';

/**
 * The type and the amount are left out, as neither changes what is drawn.
 */
interface Props extends Pick<DiscountBadgeData, 'label' | 'accessibilityLabel'> {
  /** As with `Badge`. */
  accessible?: boolean;
}

/** The discount beside an event's price. */
export function DiscountBadge({ label, accessible = true, accessibilityLabel = label }: Props) {
  // Without a sentence of its own, a screen reader gets the visible label.
  return (
    <View
      testID="discount-badge"
      accessible={accessible}
      accessibilityRole="text"
      accessibilityLabel={accessibilityLabel}
      style={styles.row}
    >
      <SignalIcon
        icon={icons.custom.SignalDiscount}
        color={color.eventSignal.discount}
        box={20}
        size={ICON_SIZE}
      />
      <Text
        testID="label"
        numberOfLines={1}
        ellipsizeMode="tail"
        maxFontSizeMultiplier={LARGEST_TEXT}
        style={styles.label}
      >
        {label}
      </Text>
    </View>
  );
}

/** The label keeps its height, and its text within it, however large the user wants texts. */
const LARGEST_TEXT = 1.3;

/** The design system's "xs", scaled down. */
const ICON_SIZE = 18 * 0.85;

/**
 * At the largest text the line is 15 × 1.3 = 19.5 high, which still fits the row's 20.
 * `flexShrink` lets a long label give way to the row's width, so that it ends in an ellipsis.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 2,
    height: 20,
    overflow: 'hidden',
  },
  label: {
    flexShrink: 1,
    color: color.eventSignal.discount,
    fontSize: 12,
    lineHeight: 15,
    letterSpacing: 0.33,
    textTransform: 'uppercase',
    fontFamily: Platform.select({
      android: font.family.bold,
      default: theme.config.tokens.fonts.bold,
    }),
  },
});
