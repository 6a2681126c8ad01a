/*
 * Lays out a screen as a fixed navigation bar over scrolling children. The scroll view writes its
 * offset to an animated value that the bar reads, so scrolling needs no render of this component.
 */
import { SafeAreaView } from 'pellucine';
import { type ReactNode, useState } from 'react';
import { Animated, ScrollView } from 'react-native';
import { NavigationBar } from './flowKit';

interface Props {
  navigateTo: () => void;
  rightIcon?: ReactNode;
  children: ReactNode;
}

/** Scrolling content under a bar whose shadow follows the scroll offset. */
export function HeaderNavigation({ navigateTo, rightIcon, children }: Props) {
  // Created once by the initialiser and kept in state, so that the bar and the scroll handler
  // share the same value across renders.
  const [scrollY] = useState(() => new Animated.Value(0));
  return (
    <SafeAreaView flex={1}>
      <NavigationBar navigateTo={navigateTo} rightIcon={rightIcon} scrollY={scrollY} />
      <ScrollView
        scrollEventThrottle={16}
        onScroll={event => scrollY.setValue(event.nativeEvent.contentOffset.y)}
      >
        {children}
      </ScrollView>
    </SafeAreaView>
  );
}
