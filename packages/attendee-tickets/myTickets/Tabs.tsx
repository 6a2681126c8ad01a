/*
 * Shows two titles above a pager and keeps them in step through one `selected` index, which a
 * press on a title and a page change in the pager both set. The past tab comes as a function, so
 * that it can be told when to draw; its content is mounted from the first render either way.
 */
import { TabPager, useT } from 'attendee-common';
import { HStack, Pressable, Text } from 'pellucine';
import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

interface Props {
  upcomingTab: ReactNode;
  /** `isDrawn` is true while the user looks at the tab, and once they have had time to look at the first. */
  pastTab: (isDrawn: boolean) => ReactNode;
}

const TIME_FOR_FIRST_TAB_MS = 1000;

/** The two lists side by side. Both are there from the start, and so load together. */
export function Tabs({ upcomingTab, pastTab }: Props) {
  const t = useT();
  // A title is half the window less 16 wide: in a window of 390 that makes 179, and the two leave
  // 32 over.
  const window = useWindowDimensions();
  const [selected, setSelected] = useState(0);
  const [isFirstSeen, setIsFirstSeen] = useState(false);
  useEffect(() => {
    // The transition lets drawing the past list give way to urgent updates such as a press. The
    // cleanup drops the timer when the tabs unmount first.
    const timer = setTimeout(() => startTransition(() => setIsFirstSeen(true)), TIME_FOR_FIRST_TAB_MS);
    return () => clearTimeout(timer);
  }, []);

  // Index 1 is the past tab. Opened after 300 ms it is drawn at once; left again at 600 ms it gets
  // false until the timer fires, and from then on true for good.
  const tabs = [
    { title: t('Upcoming'), label: t('Upcoming events'), content: upcomingTab },
    { title: t('Past'), label: t('Past events'), content: pastTab(isFirstSeen || selected === 1) },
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
            onPress={() => setSelected(index)}
            style={[styles.title, { width: window.width / 2 - 16 }, index === selected && styles.indicated]}
          >
            <Text fontFamily="$medium" color={index === selected ? '$fgLightBase' : '$lightTertiary'}>
              {title}
            </Text>
          </Pressable>
        ))}
      </HStack>
      <TabPager index={selected} onIndexChange={setSelected} pages={tabs.map(tab => tab.content)} />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flex: 1 },
  title: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: '#dedfd9',
  },
  indicated: { borderBottomColor: '#161719' },
});
