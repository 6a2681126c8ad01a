import { Box } from 'pellucine';
import { type ReactNode, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PageTitle } from './PageTitle';
import { ScrollShadow } from './ScrollShadow';
import { TopNavBar, type TopNavBarProps } from './TopNavBar';
import { useStack } from './useStack';

interface Props
  extends Pick<TopNavBarProps, 'title' | 'rightContent' | 'overrideBackButtonBehavior'>,
    Omit<ScrollViewProps, 'stickyHeaderIndices'> {
  /** The title as the bar shows it once the large one has been scrolled away. */
  collapsedTitle?: string;
  /** Stays below the bar when the page is scrolled. */
  stickyHeader?: ReactNode;
  /** The view id of the whole. */
  testID?: string;
}

/** A page below the top bar. On a pushed screen its large title scrolls away and comes back, smaller, in the bar. */
export function ScrollViewWithTopNavBar({
  title,
  collapsedTitle,
  rightContent,
  overrideBackButtonBehavior,
  stickyHeader,
  testID,
  children,
  ...scrollView
}: Props) {
  const { canGoBack } = useStack();
  const insets = useSafeAreaInsets();
  const [titleHeight, setTitleHeight] = useState(0);
  const [barBottom, setBarBottom] = useState(0);
  const [isTitleCollapsed, setIsTitleCollapsed] = useState(false);
  const [isScrolled, setIsScrolled] = useState(false);

  function followScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const offset = nativeEvent.contentOffset.y;
    setIsScrolled(offset > 0);
    setIsTitleCollapsed(offset > titleHeight);
  }

  return (
    <Box testID={testID} flex={1} bg="$bgLightBase" pt={insets.top}>
      <View onLayout={({ nativeEvent: { layout } }) => setBarBottom(layout.y + layout.height)}>
        <TopNavBar
          title={canGoBack ? collapsedTitle : title}
          showTitle={canGoBack ? isTitleCollapsed : undefined}
          rightContent={rightContent}
          overrideBackButtonBehavior={overrideBackButtonBehavior}
        />
      </View>
      <ScrollView
        onScroll={followScroll}
        scrollEventThrottle={16}
        // Without it, the first tap in a sheet with a text field only closes the keyboard.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom: insets.bottom + 16 }}
        {...scrollView}
        testID="scroll-view"
        stickyHeaderIndices={stickyHeader ? [1] : undefined}
      >
        {/* Also there without a title, so that the sticky header is always the second child. */}
        <View onLayout={({ nativeEvent }) => setTitleHeight(nativeEvent.layout.height)}>
          {canGoBack && title ? (
            <PageTitle pl="$4" py="$2">
              {title}
            </PageTitle>
          ) : null}
        </View>
        {stickyHeader}
        {children}
      </ScrollView>
      <ScrollShadow isShown={isScrolled} top={barBottom} />
    </Box>
  );
}
