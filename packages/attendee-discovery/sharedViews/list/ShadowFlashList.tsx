/*
 * Wraps FlashList in a container as wide as the window, with a filters row above it or a shadow
 * over its top edge. Each scroll event passes through one handler to the caller, to the shadow's
 * flag and to useFiltersRow, whose state and opacity then drive the row. The estimated row height
 * travels by context, because FlashList creates the row containers itself.
 */
import {
  color,
  FlashList,
  type FlashListProps,
  type FlashListRef,
  LinearGradient,
  processLinearGradientColors,
  useStableCallback,
} from 'attendee-common';
import { type Ref, useState } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
} from 'react-native';
import { FiltersCarousel } from '../../filters/pills/FiltersCarousel';
import { DEFAULT_ESTIMATED_ITEM_SIZE, EstimatedItemSizeContext } from './EstimatedItemSizeContext';
import { useFiltersRow } from './useFiltersRow';
import { VerticalListCell } from './VerticalListCell';

interface Props<Item> extends FlashListProps<Item> {
  isSearchResultsScreen?: boolean;
  enableExposedFiltersCarousel?: boolean;
  isAuthenticated?: boolean;
  /** Keeps the filters row while the list is empty. */
  isSearchLoading?: boolean;
  flashListRef?: Ref<FlashListRef<Item>>;
  /** For the row containers on Android. */
  estimatedItemSize?: number;
}

const ROW_SLIDE = 30;

/** Discover's long lists: search results get the filter pills on top, other lists a shadow once scrolled. */
export function ShadowFlashList<Item>({
  isSearchResultsScreen = false,
  enableExposedFiltersCarousel = false,
  isAuthenticated,
  isSearchLoading = false,
  flashListRef,
  estimatedItemSize = DEFAULT_ESTIMATED_ITEM_SIZE,
  style,
  contentContainerStyle,
  onScroll,
  ...list
}: Props<Item>) {
  const { width } = useWindowDimensions();
  const [isScrolled, setIsScrolled] = useState(false);
  // Decides whether the animated row is mounted at all. After a scroll down the row stays mounted,
  // and only the pills inside it go.
  const hasFiltersRow =
    isSearchResultsScreen && enableExposedFiltersCarousel && (Boolean(list.data?.length) || isSearchLoading);
  // The first argument only sets the hook's initial state. The second is followed, and the fade
  // resumes when it turns true.
  const { isWanted, exists, opacity, followScroll } = useFiltersRow(
    enableExposedFiltersCarousel,
    hasFiltersRow,
  );

  const trackScroll = useStableCallback((event: NativeSyntheticEvent<NativeScrollEvent>) => {
    onScroll?.(event);
    // An offset below 0, as in an overscroll at the top, counts as not scrolled.
    setIsScrolled(event.nativeEvent.contentOffset.y > 0);
    followScroll(event.nativeEvent);
  });

  // Ties the slide to the fade, so one animation drives both: at opacity 0.5 the row stands 15
  // points above its place.
  const translateY = opacity.interpolate({
    inputRange: [0, 1],
    outputRange: [-ROW_SLIDE, 0],
    extrapolate: 'clamp',
  });

  // Props set after the list spread win, so a caller's own CellRendererComponent has no effect.
  // The style is spread too and therefore has to be a plain object, not an array.
  return (
    <View style={[styles.container, { width }]}>
      {hasFiltersRow && (
        <Animated.View
          testID="filters-row"
          style={[
            styles.filtersRow,
            !isWanted && styles.untouchable,
            { opacity, transform: [{ translateY }] },
          ]}
        >
          {exists && <FiltersCarousel isAuthenticated={isAuthenticated} />}
        </Animated.View>
      )}
      {!isSearchResultsScreen && isScrolled && <ShadowGradient style={styles.shadow} />}
      <EstimatedItemSizeContext value={estimatedItemSize}>
        <FlashList
          {...list}
          ref={flashListRef}
          CellRendererComponent={Platform.OS === 'android' && !list.horizontal ? VerticalListCell : undefined}
          contentContainerStyle={list.horizontal ? contentContainerStyle : [{ width }, contentContainerStyle]}
          onScroll={trackScroll}
          style={{ flex: 1, ...style }}
        />
      </EstimatedItemSizeContext>
    </View>
  );
}

const shadowColors = processLinearGradientColors(['#000', '#00000000']);

/**
 * The style passed in keeps the black at 5 percent and lets touches through to the list.
 */
function ShadowGradient({ style, testID = 'shadow-gradient' }: Pick<ViewProps, 'style' | 'testID'>) {
  return <LinearGradient colors={shadowColors} style={style} testID={testID} />;
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: color.background.bgBase },
  filtersRow: { zIndex: 1, overflow: 'hidden', backgroundColor: color.background.bgBase },
  untouchable: { pointerEvents: 'none' },
  shadow: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 10,
    zIndex: 2,
    opacity: 0.05,
    pointerEvents: 'none',
  },
});
