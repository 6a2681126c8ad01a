/*
 * Draws the top bar of a flow's screen: a back button, an optional title and an optional element
 * on the right. If the caller passes its scroll offset, shadowOf turns that one value into all the
 * shadow's properties, so the shadow grows as the content moves under the bar without a new
 * render.
 */
import { icons } from 'pellucine';
import { useSemanticColors } from 'pellucine/palette';
import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useT } from '../../translations/useT';
import { TOP_BAR_HEIGHT } from '../topNavBar/TopNavBar';

interface Props {
  /** Called by the back button. */
  navigateTo: () => void;
  /** Beside the back button, for screens that have no room for a title below the bar. */
  title?: ReactNode;
  /**
   * Placed at the right edge, with or without a title, since the row spreads its children apart.
   */
  rightIcon?: ReactNode;
  /** The scroll offset of the content. Without it the bar casts no shadow. */
  scrollY?: Animated.Value;
}

export function FlowNavigationBar({ navigateTo, title, rightIcon, scrollY }: Props) {
  const t = useT();
  const { core } = useSemanticColors();
  return (
    <Animated.View
      testID="header-navigation"
      style={[
        styles.bar,
        { backgroundColor: core.background.base },
        scrollY && shadowOf(scrollY, core.foreground.base),
      ]}
    >
      <Pressable
        testID="navigate-button"
        accessibilityRole="button"
        accessibilityLabel={t('Go back')}
        onPress={() => navigateTo()}
        style={styles.back}
      >
        <icons.custom.ArrowChevronLeftLarge color={core.foreground.base} width={20} height={20} />
      </Pressable>
      {title && <View style={styles.title}>{title}</View>}
      {rightIcon}
    </Animated.View>
  );
}

/**
 * Sets the shadow properties for iOS and the elevation for Android from the same offset. At an
 * offset of 25 the values are halfway: height 1, opacity 0.05 and elevation 1.
 */
function shadowOf(scrollY: Animated.Value, color: string) {
  // Clamping keeps the shadow at its full strength beyond 50, and at none when the content is
  // pulled below its top and the offset turns negative.
  const between = <Value extends number | string>(outputRange: Value[]) =>
    scrollY.interpolate({ inputRange: [0, 50], outputRange, extrapolate: 'clamp' });
  return {
    shadowColor: between(['transparent', color]),
    shadowOffset: { width: 0, height: between([0, 2]) },
    shadowOpacity: between([0, 0.1]),
    shadowRadius: between([0, 1.84]),
    elevation: between([0, 2]),
  };
}

/**
 * The zIndex keeps the bar and its shadow above the content that follows it.
 */
const styles = StyleSheet.create({
  bar: {
    height: TOP_BAR_HEIGHT,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingRight: 16,
  },
  back: { width: TOP_BAR_HEIGHT, height: TOP_BAR_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
