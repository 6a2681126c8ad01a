/*
 * Shows the panel's sections in a scrolling list, which starts without rows and so displays the
 * skeleton. When the timer ends the real rows arrive and their content size is reported; only
 * then, and once the modal has finished opening, is the scroll to the requested section enabled.
 * Scrolling tells the parent whether the list has left its top.
 */
import { Divider } from 'pellucine';
import { useEffect, useRef, useState } from 'react';
import { FlatList, type FlatListInstance, type ListViewToken, StyleSheet, View } from 'react-native';
import { FilterPanelLoadingView } from './FilterPanelLoadingView';
import type { FilterItem } from './getFilterItems';
import { exposeToPriceFilter } from './useFilterExperiments';
import { useIsModalOpening } from './useIsModalOpening';
import { useScrollToSectionIndex } from './useScrollToSectionIndex';

interface Props {
  items: readonly FilterItem[];
  scrollTo: string | undefined;
  onScrolledChange: (isScrolled: boolean) => void;
}

/** The skeleton lets the modal start opening before the sections are built. */
const SKELETON_DURATION = 100;
/**
 * The price section counts as seen once half of it has been in view for a second, so flicking past
 * it does not count.
 */
const VIEWABILITY = { itemVisiblePercentThreshold: 50, minimumViewTime: 1000 };

/** Not a FlashList: the few rows all stay mounted, and recycling would lose what the user has expanded. */
export function FilterSectionList({ items, scrollTo, onScrolledChange }: Props) {
  const list = useRef<FlatListInstance>(null);
  const [isLoading, setLoading] = useState(true);
  // Stays false for the skeleton's own size change and turns true with the first one after
  // loading.
  const [isMeasured, setMeasured] = useState(false);
  const isOpening = useIsModalOpening();

  useEffect(() => {
    const timer = setTimeout(() => setLoading(false), SKELETON_DURATION);
    return () => clearTimeout(timer);
  }, []);

  // Positions shift with the experiments and with absent neighborhoods, so they are taken from the
  // current items. The key is the type, which finds the sort even when its id is 'sort-bottom'.
  const indexByType = new Map(items.map(({ type }, index) => [type, index]));
  useScrollToSectionIndex(scrollTo, isMeasured && !isOpening, list, indexByType);

  return (
    <FlatList
      ref={list}
      testID="filter-sections"
      data={isLoading ? [] : items}
      keyExtractor={({ id }) => id}
      renderItem={renderSection}
      ListEmptyComponent={<FilterPanelLoadingView />}
      removeClippedSubviews={false}
      // Not `onLayout`, which the skeleton causes: a list without measured sections scrolls nowhere.
      onContentSizeChange={() => setMeasured(!isLoading)}
      onScroll={({ nativeEvent }) => onScrolledChange(nativeEvent.contentOffset.y > 0)}
      scrollEventThrottle={16}
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: Math.max(0, index * averageItemLength), animated: true })
      }
      viewabilityConfig={VIEWABILITY}
      onViewableItemsChanged={reportPriceSeen}
    />
  );
}

const renderSection = ({ item }: { item: FilterItem }) => (
  <View style={styles.row}>
    <View style={styles.section}>{item.component}</View>
    <Divider />
  </View>
);

/**
 * Lives outside the component because FlatList does not accept a different callback for this prop
 * after mounting.
 */
function reportPriceSeen({ viewableItems }: { viewableItems: ListViewToken[] }) {
  if (viewableItems.some(({ item }) => (item as FilterItem).type === 'price')) exposeToPriceFilter();
}

const styles = StyleSheet.create({
  row: { paddingHorizontal: 16 },
  section: { paddingVertical: 12 },
});
