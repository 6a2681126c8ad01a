import { TopNavBarIcon } from 'attendee-common';
import { icons, SafeAreaView } from 'pellucine';
import { type ReactNode, type Ref, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewInstance,
  StyleSheet,
  View,
  type ViewInstance,
} from 'react-native';
import { TICKETS_BACKGROUND } from './ticketsBackground';

interface Props {
  /** The way back. */
  navigateTo: () => void;
  /** Stands at the right end of the bar. */
  rightIcon?: ReactNode;
  /** Reaches the scroll view, to bring a screen back to its top. */
  contentRef?: Ref<ScrollViewInstance>;
  /** False for content that scrolls by itself, such as a web page: it fills the space below the bar. */
  scrollable?: boolean;
  ref?: Ref<ViewInstance>;
  children?: ReactNode;
}

/** The frame of the ticket screens: their content scrolls away below a bar with the way back. */
export function HeaderNavigation({
  navigateTo,
  rightIcon,
  contentRef,
  scrollable = true,
  ref,
  children,
}: Props) {
  const [depth, setDepth] = useState(0);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setDepth(Math.min(Math.max(nativeEvent.contentOffset.y / FULL_SHADOW_AT, 0), 1));

  return (
    <View ref={ref} style={styles.frame}>
      <SafeAreaView flex={1} edges={['top', 'right', 'bottom', 'left']}>
        <View testID="header-bar" style={[styles.bar, shadow(depth)]}>
          <TopNavBarIcon icon={icons.custom.ArrowChevronLeftLarge} onPress={navigateTo} />
          {rightIcon}
        </View>
        {scrollable ? (
          <ScrollView
            ref={contentRef}
            testID="content"
            onScroll={followScroll}
            scrollEventThrottle={16}
            contentContainerStyle={styles.content}
          >
            {children}
          </ScrollView>
        ) : (
          children
        )}
      </SafeAreaView>
    </View>
  );
}

const FULL_SHADOW_AT = 50;

const shadow = (depth: number) => ({
  shadowColor: `rgba(0, 0, 0, ${depth})`,
  shadowOffset: { width: 0, height: 2 * depth },
  shadowOpacity: 0.1 * depth,
  shadowRadius: 1.84 * depth,
  elevation: 2 * depth,
});

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: TICKETS_BACKGROUND },
  content: { flexGrow: 1, paddingTop: 4 },
  bar: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 8,
    backgroundColor: TICKETS_BACKGROUND,
  },
});
