import { TabPager, useT } from 'attendee-common';
import { HStack, Pressable, Text } from 'pellucine';
import { type ReactNode, useDeferredValue, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

interface Props {
  upcomingTab: () => ReactNode;
  pastTab: () => ReactNode;
}

/** The two lists side by side. Both are there from the start, and so load together. */
export function Tabs({ upcomingTab, pastTab }: Props) {
  const t = useT();
  const window = useWindowDimensions();
  const [selected, setSelected] = useState(0);
  // The list that the user sees has the first turn.
  const isSecondDue = useDeferredValue(true, false);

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
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: '#dedfd9',
  },
  indicated: { borderBottomColor: '#161719' },
});
