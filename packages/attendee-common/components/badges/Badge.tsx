import { theme } from 'pellucine';
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../palette/color';
import type { BadgeData } from './convertBadgeData';
import { SignalIcon } from './SignalIcon';

interface Props extends Partial<Omit<BadgeData, 'type'>> {
  /** False within a control whose label says it already. TalkBack would stop there again. */
  accessible?: boolean;
}

/** The small chip on an event's picture. */
export function Badge({
  icon,
  label,
  leadingIcon,
  backgroundColor,
  iconColor,
  accessible = true,
  accessibilityLabel,
}: Props) {
  const isDark = backgroundColor === color.eventSignal.coreBgHighContrast;
  return (
    <View
      testID="badge-wrapper"
      accessible={accessible}
      accessibilityRole="text"
      accessibilityLabel={accessibilityLabel}
      style={[styles.chip, backgroundColor !== undefined && { backgroundColor }]}
    >
      {leadingIcon && icon && (
        <SignalIcon
          icon={icon}
          color={iconColor ?? color.background.contextActionContent}
          box={16}
          size={ICON_SIZE}
        />
      )}
      <Text
        testID="label"
        maxFontSizeMultiplier={LARGEST_TEXT}
        style={[styles.label, isDark && styles.onDark]}
      >
        {label}
      </Text>
    </View>
  );
}

/** The chip keeps its height, and its text within it, however large the user wants texts. */
const LARGEST_TEXT = 1.5;

/** The design system's "xs", scaled down. */
const ICON_SIZE = 18 * 0.66;

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 2,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 2,
    backgroundColor: color.text.fgInverse,
    shadowColor: color.shadow.elevation5,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
    shadowOpacity: 1,
    elevation: 4,
  },
  label: {
    color: color.text.fgBase,
    fontSize: 9,
    lineHeight: 9.9,
    letterSpacing: 0.27,
    fontFamily: theme.config.tokens.fonts.bold,
  },
  onDark: { color: color.text.fgInverse },
});
