/*
 * Draws a row of dots that follows the pager while it moves. Each dot derives its opacity and
 * scale from the shared scrollX through aroundPage, so a swipe changes them without a new render.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { aroundPage } from './aroundPage';

interface Props {
  /** How far the pager is scrolled. */
  scrollX: Animated.Value;
  /** One element for each page. */
  data: readonly unknown[];
  dotStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Halfway between two pages both dots stand at 0.6 with this default, midway between 0.2 and 1.
   */
  inActiveDotOpacity?: number;
  activeDotScale?: number;
}

export function CarouselPagination({
  scrollX,
  data,
  dotStyle,
  containerStyle,
  inActiveDotOpacity = 0.2,
  activeDotScale = 1,
}: Props) {
  // The pager drives scrollX natively, which allows opacity and transform but not layout
  // properties such as width. Both come after dotStyle, which therefore can't override them.
  return (
    <View style={[styles.row, containerStyle]} aria-hidden>
      {data.map((_, index) => (
        <Animated.View
          // biome-ignore lint/suspicious/noArrayIndexKey: the index is the page number
          key={index}
          testID="carousel-dot"
          style={[
            styles.dot,
            dotStyle,
            {
              opacity: aroundPage(scrollX, index, { there: 1, beside: inActiveDotOpacity }),
              transform: [{ scale: aroundPage(scrollX, index, { there: activeDotScale, beside: 1 }) }],
            },
          ]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', rowGap: 6, paddingHorizontal: 16 },
  dot: { width: 7, height: 7, borderRadius: 5, marginHorizontal: 3, backgroundColor: '#161719' },
});
