/*
 * Shows a guide as a scrolling list: header, owner, then its events, with a sticky bar that slides
 * in over the top. Plain functions turn the guide into rows, which a recycling list renders once
 * loaded and a simple scroll view renders as skeletons before that. Both feed their scroll
 * position and the first row's height to useStickyBar, which decides whether the bar is shown.
 * Actions on the guide or its events go up through the callbacks.
 */
import { FlashList, useMixedLinkTo, usePhoneTimeZone, withDistinctKeys } from 'attendee-common';
import { useEffect } from 'react';
import { Dimensions, type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DisplayGuide } from '../../data/model/Guide';
import type { SmallEventCardInfo } from '../../eventTexts/SmallEventCardInfoAdapter';
import { Colors } from '../../styles/Colors';
import { trackScreenView } from '../../telemetry/analytics';
import { HEAP_SCREENS } from '../../telemetry/heapEvents';
import { traceGuideListView } from '../../telemetry/traces';
import { useViewTrace } from '../../telemetry/useViewTrace';
import { Mode, StatusBarSettings } from '../StatusBarSettings';
import { GuideListViewTestId } from './GuideListViewTestId';
import {
  GuideHeaderItem,
  GuideHeaderSkeletonItem,
  type GuideListItem,
  GuideOwnerAttributionItem,
  GuideOwnerAttributionSkeletonItem,
  getItemType,
  SmallEventCardItem,
  SmallEventCardSkeletonItem,
} from './guideListItems';
import { StickyBar } from './StickyBar';
import { useStickyBar } from './useStickyBar';
import { useTitleLines } from './useTitleLines';
import { VerticalListCell } from './VerticalListCell';

export interface GuideListViewProps {
  /**
   * May be present while pending is still true; the skeleton is shown then as well.
   */
  guide?: DisplayGuide;
  pending: boolean;
  onBack: () => void;
  onOpenImmersiveView: () => void;
  onOpenProfile: () => void;
  onSaveGuide: (guide: DisplayGuide) => void;
  onShareGuide: () => void;
  onLikeEvent: (event: SmallEventCardInfo) => void;
}

export function GuideListView({
  guide,
  pending,
  onBack,
  onOpenImmersiveView,
  onOpenProfile,
  onSaveGuide,
  onShareGuide,
  onLikeEvent,
}: GuideListViewProps) {
  const linkTo = useMixedLinkTo();
  const insets = useSafeAreaInsets();
  // The lines are undefined until this guide's title has been measured or is remembered from an
  // earlier visit.
  const { titleTextLines, setTitleLines } = useTitleLines(guide?.guideId);
  // isShown also picks the status bar mode: over the light bar Mode.Light gives dark text.
  const { offset, isShown, onScroll, onHeaderLayout } = useStickyBar();

  // The empty dependency list ties the report to the mount, so going from loading to loaded
  // doesn't count as a second screen view.
  useEffect(() => {
    trackScreenView({ screen: HEAP_SCREENS.LIST_VIEW });
  }, []);
  useViewTrace(traceGuideListView);

  const isLoaded = !pending && guide !== undefined;
  // Not just for loading: it receives setTitleLines, so a loaded guide whose title has no lines
  // yet keeps this header until they arrive and GuideHeaderItem can take over. It is called as a
  // function, not rendered as a component, because it returns list items.
  const headerSkeleton = GuideHeaderSkeletonItem({ guide, onBack, setTitleLines });
  // A guide may hold the same event twice, and equal keys would confuse the list, so keys are made
  // distinct over the whole set of rows.
  const rows = isLoaded
    ? withDistinctKeys([
        ...(titleTextLines
          ? GuideHeaderItem({ guide, titleTextLines, onBack, onOpenImmersiveView })
          : headerSkeleton),
        ...GuideOwnerAttributionItem({ guide, onOpenProfile, onSaveGuide, onShare: onShareGuide }),
        ...guide.events.flatMap((event, eventIndex) =>
          SmallEventCardItem({ eventIndex, event, linkTo, onLikeEvent }),
        ),
      ])
    : [
        ...headerSkeleton,
        ...GuideOwnerAttributionSkeletonItem(),
        ...SKELETON_INDEXES.flatMap(SmallEventCardSkeletonItem),
      ];
  // Asks for a scroll event at most about every 16 ms, roughly once per frame at 60 frames a
  // second.
  const scrolling = { testID: GuideListViewTestId.Jubrel.ScrollView, onScroll, scrollEventThrottle: 16 };

  return (
    <View testID={GuideListViewTestId.Jubrel.Root} style={styles.root}>
      <StatusBarSettings mode={isShown ? Mode.Light : Mode.Dark} />
      {isLoaded ? (
        <FlashList
          {...scrolling}
          data={rows}
          keyExtractor={keyOf}
          getItemType={getItemType}
          renderItem={({ item, index }) => (
            <Row item={item} onLayout={index === 0 ? onHeaderLayout : undefined} />
          )}
          CellRendererComponent={VerticalListCell}
          drawDistance={DRAW_DISTANCE}
          removeClippedSubviews={false}
          contentContainerStyle={{ paddingBottom: insets.bottom }}
        />
      ) : (
        <ScrollView {...scrolling}>
          {rows.map((item, index) => (
            <Row key={item.key} item={item} onLayout={index === 0 ? onHeaderLayout : undefined} />
          ))}
        </ScrollView>
      )}
      <StickyBar
        guide={guide}
        offset={offset}
        isShown={isShown}
        onBack={onBack}
        onShareGuide={onShareGuide}
        onSaveGuide={onSaveGuide}
      />
    </View>
  );
}

const SKELETON_INDEXES = [0, 1, 2, 3, 4];
/**
 * Prepares rows up to one window height beyond the visible part. It is read once when the module
 * loads, so later window changes don't affect it.
 */
const DRAW_DISTANCE = Dimensions.get('window').height;

const keyOf = (item: GuideListItem) => item.key;

/**
 * The time zone as key remounts the row's content when the phone's zone changes, so that times
 * already written, such as an online event's start, are made anew although the item is the same.
 * Just the first row gets onLayout, as the header's height sets the bar's limit.
 */
function Row({ item, onLayout }: { item: GuideListItem; onLayout?: (event: LayoutChangeEvent) => void }) {
  const timeZone = usePhoneTimeZone();
  return (
    <View key={timeZone} onLayout={onLayout}>
      {item.render()}
    </View>
  );
}

const styles = StyleSheet.create({
  root: { flex: 1, overflow: 'hidden', backgroundColor: Colors.Background.Primary },
});
