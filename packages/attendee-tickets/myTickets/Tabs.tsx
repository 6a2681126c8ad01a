import { useT } from 'attendee-common';
import { HStack, Pressable, Text } from 'pellucine';
import { type ReactNode, useDeferredValue, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';

interface Props {
  upcomingTab: () => ReactNode;
  pastTab: () => ReactNode;
}

/** The two lists side by side. Both are there from the start, and so load together. */
export function Tabs({ upcomingTab, pastTab }: Props) {
  const t = useT();
  const window = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const [pageWidth, setPageWidth] = useState(window.width);
  const [selected, setSelected] = useState(0);
  // The list that the user sees has the first turn.
  const isSecondDue = useDeferredValue(true, false);

  /** A turned phone has wider pages. */
  function keepPage({ nativeEvent: { layout } }: LayoutChangeEvent) {
    if (layout.width === pageWidth) return;
    setPageWidth(layout.width);
    pager.current?.scrollTo({ x: selected * layout.width, animated: false });
  }

  // A tap scrolls like a swipe does, so the position alone tells the selected tab.
  const followPosition = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setSelected(Math.round(nativeEvent.contentOffset.x / pageWidth));

  const tabs = [
    { title: t('Upcoming'), label: t('Upcoming events'), content: upcomingTab() },
    { title: t('Past'), label: t('Past events'), content: isSecondDue && pastTab() },
  ];
  return (
    <View style={styles.tabs}>
      <HStack accessibilityRole="tablist" px="$4">
        {tabs.map(({ title, label }, index) => (
          <Pressable
            key={label}
            accessibilityRole="tab"
            accessibilityLabel={label}
            accessibilityState={{ selected: index === selected }}
            onPress={() => pager.current?.scrollTo({ x: index * pageWidth })}
            style={[styles.title, { width: window.width / 2 - 16 }, index === selected && styles.indicated]}
          >
            <Text fontFamily="$medium" color={index === selected ? '$fgLightBase' : '$lightTertiary'}>
              {title}
            </Text>
          </Pressable>
        ))}
      </HStack>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followPosition}
        onLayout={keepPage}
      >
        {tabs.map(({ content }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the tabs never change order
          <View key={index} aria-hidden={index !== selected} style={[styles.page, { width: pageWidth }]}>
            {content}
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  title: {
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: '#dedfd9',
  },
  indicated: { borderBottomColor: '#161719' },
  page: { height: '100%' },
});
