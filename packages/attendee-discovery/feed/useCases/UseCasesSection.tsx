/*
 * Draws a sideways strip of tabs and reports presses and drags on it. The parent owns the active
 * tab: a press goes up through `setActiveUseCase` and comes back as props, from which the strip
 * derives whether it is inside a theme. Entering or leaving a theme replays the slide-in, while a
 * separate guard keeps the strip's own movements out of the scroll reports.
 */
import { color, font, useT } from 'attendee-common';
import { type IconComponent, icons, PellucineIcon } from 'pellucine';
import { useEffect, useRef, useState } from 'react';
import {
  Animated,
  Easing,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Pressable,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  Text,
  View,
} from 'react-native';
import { RecommendationType } from '../model/RecommendationType';
import type { UseCaseIcon, UseCaseItem } from '../model/UseCaseItem';
import { trackUseCaseScroll, trackUseCaseTabClick } from './trackUseCases';

interface Props {
  useCases: readonly UseCaseItem[];
  activeUseCase: string;
  setActiveUseCase(useCase: string): void;
  onScrollReset?: () => void;
  useCasesEnabled: boolean;
  useCaseVariantId: number;
}

const FOR_YOU = RecommendationType.USE_CASE_FOR_YOU;

/** The strip of tabs above the feed. Inside a theme it shows the sub-tabs and a way back. */
export function UseCasesSection(props: Props) {
  const {
    useCases: tabs,
    activeUseCase,
    setActiveUseCase,
    onScrollReset,
    useCasesEnabled,
    useCaseVariantId,
  } = props;
  const t = useT();
  // Any active tab other than "for you" counts as a theme, including each sub-tab, so the back
  // arrow stays while the user moves among them.
  const isInTheme = activeUseCase !== FOR_YOU;
  const { stripRef, translateX } = useSlideIn(isInTheme);
  const scrollHandlers = useScrollTracking();

  // Shared by the tabs and the back arrow, which selects `FOR_YOU`; going back therefore resets
  // the feed's scroll and is tracked like a tab press.
  function select(useCase: string) {
    setActiveUseCase(useCase);
    onScrollReset?.();
    trackUseCaseTabClick(useCase, useCaseVariantId);
  }

  // Placed after the hooks, which must run on every render even while the strip is hidden.
  if (!useCasesEnabled || tabs.length === 0) return null;
  return (
    <View style={styles.row}>
      {isInTheme && (
        <Pressable
          testID="back-arrow-button"
          accessibilityRole="button"
          accessibilityLabel={t('Back')}
          onPress={() => select(FOR_YOU)}
          style={styles.back}
        >
          <PellucineIcon as={icons.custom.ArrowChevronLeft} size={28} color={color.text.corefgBase} />
        </Pressable>
      )}
      <ScrollView
        ref={stripRef}
        horizontal
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        {...scrollHandlers}
        style={isInTheme && styles.besideBack}
      >
        <Animated.View
          accessibilityRole="tablist"
          style={[styles.tabs, !isInTheme && styles.inset, { transform: [{ translateX }] }]}
        >
          {tabs.map(tab => (
            <Tab key={tab.rec_type} tab={tab} isActive={tab.rec_type === activeUseCase} onPress={select} />
          ))}
        </Animated.View>
        <View style={styles.spacer} />
      </ScrollView>
    </View>
  );
}

function Tab({
  tab,
  isActive,
  onPress,
}: {
  tab: UseCaseItem;
  isActive: boolean;
  onPress(useCase: string): void;
}) {
  // A tab without an icon gives undefined here and shows its name alone.
  const icon = tab.icon && ICONS[tab.icon];
  const foreground = isActive ? color.text.white : color.text.corefgBase;
  return (
    <Pressable
      testID={tab.rec_type}
      accessibilityRole="tab"
      accessibilityLabel={tab.displayName}
      aria-selected={isActive}
      onPress={() => onPress(tab.rec_type)}
      style={({ pressed }) => [styles.tab, isActive && styles.activeTab, pressed && styles.pressed]}
    >
      {icon && <PellucineIcon as={icon} size={20} color={foreground} aria-hidden />}
      <Text numberOfLines={1} maxFontSizeMultiplier={1.3} style={[styles.name, { color: foreground }]}>
        {` ${tab.displayName} `}
      </Text>
    </Pressable>
  );
}

const ICONS: Record<UseCaseIcon, IconComponent> = {
  'for-you': icons.HeartIcon,
  social: icons.custom.SymbolSocial,
  'skill-career': icons.custom.SymbolGraduationCap,
  'food-drink': icons.custom.SymbolFoodDrink,
  community: icons.custom.SymbolCommunity,
};

/** The tabs are replaced on entering and leaving a theme; the new ones slide in from the right. */
function useSlideIn(isInTheme: boolean) {
  const stripRef = useRef<ScrollViewInstance>(null);
  // Kept in state with an initialiser, so one animated value lasts as long as the component. A new
  // one on each render would cut a running slide short.
  const [translateX] = useState(() => new Animated.Value(0));
  // Starts with the current value, so the strip doesn't slide when it first appears, even if that
  // is inside a theme.
  const wasInTheme = useRef(isInTheme);

  useEffect(() => {
    // Only a change between the two levels animates. Moving from one sub-tab to another leaves
    // `isInTheme` true and the strip where it is.
    if (wasInTheme.current === isInTheme) return;
    wasInTheme.current = isInTheme;
    // The new tabs may be fewer than the old, so the strip returns to its start. The ref is null
    // while the strip is hidden, hence the optional call.
    stripRef.current?.scrollTo({ x: 0, animated: true });
    // Jumps 100 to the right first; the timing below then brings the tabs back to 0 over 300 ms.
    translateX.setValue(100);
    Animated.timing(translateX, {
      toValue: 0,
      duration: 300,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    }).start();
  }, [isInTheme, translateX]);

  return { stripRef, translateX };
}

/** Reports at most one scroll per drag, and none that the strip does by itself. */
function useScrollTracking() {
  // A ref rather than state: arming and disarming must not render the strip, and the next scroll
  // event has to see the change at once.
  const isArmed = useRef(false);
  const disarm = () => {
    isArmed.current = false;
  };
  return {
    onScrollBeginDrag: () => {
      // Only a finger arms the report. The `scrollTo` of the slide-in starts no drag, so its
      // scroll events are ignored.
      isArmed.current = true;
    },
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      // Offsets of 0 or less, as when the strip is pulled beyond its left end, don't count and
      // leave the guard armed for the rest of the drag.
      if (!isArmed.current || nativeEvent.contentOffset.x <= 0) return;
      // Disarmed before reporting, so the many later events of the same drag send nothing more.
      disarm();
      trackUseCaseScroll();
    },
    onScrollEndDrag: disarm,
    onMomentumScrollEnd: disarm,
  };
}

/**
 * Used for both the arrow's width and the strip's left margin. The arrow is positioned absolutely
 * and takes no room in the row, so with unequal values it would cover the first tab or leave a
 * gap.
 */
const BACK_WIDTH = 48;

const styles = StyleSheet.create({
  row: { zIndex: 1, backgroundColor: color.background.bgBase },
  back: {
    position: 'absolute',
    zIndex: 1,
    top: 0,
    bottom: 0,
    width: BACK_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
  },
  besideBack: { marginLeft: BACK_WIDTH },
  tabs: { flexDirection: 'row', gap: 8 },
  inset: { paddingLeft: 16 },
  tab: {
    height: 58,
    minWidth: 76,
    paddingHorizontal: 10,
    gap: 2,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 1,
    borderColor: color.border.coreBase,
    backgroundColor: color.background.base,
  },
  activeTab: { borderColor: color.background.bgInverse, backgroundColor: color.background.bgInverse },
  pressed: { opacity: 0.6 },
  name: { fontFamily: font.family.bold, fontSize: 14, lineHeight: 18 },
  spacer: { width: 16, height: 16 },
});
