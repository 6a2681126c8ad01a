/*
 * Draws grey shapes in the measures of the events tab, worked out from the window's width, so that
 * little moves when the events arrive.
 */
import { LoadingArea } from 'attendee-common';
import { Loading } from 'pellucine';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { EventPlaceholders } from '../eventCards/EventPlaceholders';

/** Stands in for the events tab while the events load. */
export function UpcomingEventsSkeleton() {
  // 32 is the tab's padding of 16 on both sides.
  const contentWidth = useWindowDimensions().width - 32;
  // The picture takes 88 and the gap 16, which is why the bars start at 104. A window of 390
  // leaves 358 for the content and 254 for the text.
  const textWidth = contentWidth - 88 - 16;
  return (
    <LoadingArea style={styles.tab}>
      <View style={styles.title}>
        <Loading.ContentLoader height={24} backgroundColor="#ECEAE3">
          <Loading.Rect width={0.4 * contentWidth} height={24} rx={2} />
        </Loading.ContentLoader>
      </View>
      <EventPlaceholders
        bars={[
          { width: textWidth, height: 24 },
          { width: 0.7 * textWidth, height: 12 },
          { width: 0.5 * textWidth, height: 12 },
        ]}
      />
    </LoadingArea>
  );
}

const styles = StyleSheet.create({ tab: { paddingHorizontal: 16 }, title: { paddingVertical: 12 } });
