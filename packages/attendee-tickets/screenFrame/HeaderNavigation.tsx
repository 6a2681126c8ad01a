import { useT } from 'attendee-common';
import { icons, PellucineIcon, Pressable, SafeAreaView } from 'pellucine';
import { type ReactNode, type Ref, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { TICKETS_BACKGROUND } from './ticketsBackground';

interface Props {
  /** The way back. */
  navigateTo: () => void;
  /** Stands at the right end of the bar. */
  rightIcon?: ReactNode;
  /** Reaches the scroll view, to bring a screen back to its top. */
  contentRef?: Ref<ScrollView>;
  ref?: Ref<View>;
  children?: ReactNode;
}

/** The frame of the ticket screens: their content scrolls away below a bar with the way back. */
export function HeaderNavigation({ navigateTo, rightIcon, contentRef, ref, children }: Props) {
  const t = useT();
  const [depth, setDepth] = useState(0);

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setDepth(Math.min(Math.max(nativeEvent.contentOffset.y / FULL_SHADOW_AT, 0), 1));

  return (
    <View ref={ref} style={styles.frame}>
      <SafeAreaView flex={1} edges={['top', 'right', 'bottom', 'left']}>
        <View style={styles.belowStatusBar}>
          <ScrollView
            ref={contentRef}
            testID="content"
            onScroll={followScroll}
            scrollEventThrottle={16}
            contentContainerStyle={styles.content}
          >
            {children}
          </ScrollView>
          <View testID="header-bar" style={[styles.bar, shadow(depth)]}>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t('Go back')}
              onPress={() => navigateTo()}
              style={styles.back}
            >
              <PellucineIcon as={icons.custom.ArrowChevronLeft} size="lg" color="$fgLightBase" />
            </Pressable>
            {rightIcon}
          </View>
        </View>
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

const BAR_PADDING = 16;
const TOUCH_AREA = 44;

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: TICKETS_BACKGROUND },
  belowStatusBar: { flex: 1 },
  content: { flexGrow: 1, paddingTop: BAR_PADDING + TOUCH_AREA + 20 },
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: BAR_PADDING,
    backgroundColor: TICKETS_BACKGROUND,
  },
  back: { minWidth: TOUCH_AREA, minHeight: TOUCH_AREA, justifyContent: 'center' },
});
