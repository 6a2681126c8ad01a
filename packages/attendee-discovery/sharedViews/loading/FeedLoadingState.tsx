import { color, LinearGradient, LoadingArea, processLinearGradientColors } from 'attendee-common';
import { Loading } from 'pellucine';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import type { HomeScreenState } from '../../home/HomeScreenState';
import { skeletonLayout } from './skeletonLayout';

interface Props {
  screenState: HomeScreenState;
  /** Shows a single large card, for a list's footer. */
  singleEventLoading?: boolean;
}

const INSET = 16;

export function FeedLoadingState({ screenState, singleEventLoading = false }: Props) {
  const width = useWindowDimensions().width - 2 * INSET;
  const { rects, circle, height } = skeletonLayout(screenState, singleEventLoading, width);
  const { bgBase, sunken } = color.background;

  return (
    <LoadingArea testID="feed-loading-state" style={styles.container}>
      <ScrollView
        scrollEnabled={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <Loading.ContentLoader width={width} height={height} backgroundColor={sunken}>
          {rects.map(rect => (
            <Loading.Rect key={`${rect.x},${rect.y}`} {...rect} />
          ))}
          {circle && <Loading.Circle {...circle} />}
        </Loading.ContentLoader>
      </ScrollView>
      <LinearGradient colors={processLinearGradientColors([`${bgBase}00`, bgBase])} style={styles.fade} />
    </LoadingArea>
  );
}

const styles = StyleSheet.create({
  // Not `flex: 1`, whose zero basis would collapse it in a list's footer.
  container: { flexGrow: 1, flexShrink: 1, pointerEvents: 'none' },
  content: { paddingHorizontal: INSET },
  // On a small phone the skeleton can be lower than that, and an alert stands above it.
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 320, maxHeight: '100%' },
});
