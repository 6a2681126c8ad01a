/*
 * Shows guides in a row that scrolls sideways, or three skeletons while they are pending. Each
 * card has a slot of fixed width from the start, and its content is added as scrolling comes near,
 * so nothing shifts when cards fill in. The two states sit at different places in the tree, so the
 * row starts again from the left when loading ends.
 */
import { LoadingArea, withDistinctKeys } from 'attendee-common';
import { VStack } from 'pellucine';
import { type ReactElement, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { Spacing } from '../styles/Spacing';
import type { GuideCardsProps } from './GuideCardsProps';
import { GuideCarouselTestIds } from './GuideCarouselTestIds';
import { GuideItem } from './GuideItem';
import { GuideItemSkeleton } from './GuideItemSkeleton';
import { MEDIUM_CARD } from './SizeConfig';

export function GuidesCarousel({ testID, guides, pending, ...actions }: GuideCardsProps) {
  // The same guide may be listed twice, and the keys must still differ because CardRow uses them
  // for its slots too. Creating all elements here is cheap: a card does its work only once CardRow
  // places it.
  const cards = withDistinctKeys(guides.map(guide => ({ key: guide.guideId, guide }))).map(
    ({ key, guide }, index) => (
      <GuideItem
        key={key}
        {...actions}
        guide={guide}
        cardSize="Medium"
        testIds={GuideCarouselTestIds.Indexed(index).Jubrel}
      />
    ),
  );
  return (
    <VStack space="lg" testID={testID}>
      {pending ? (
        <LoadingArea>
          <CardRow cards={SKELETONS} />
        </LoadingArea>
      ) : (
        <CardRow cards={cards} />
      )}
    </VStack>
  );
}

/**
 * The keys are needed even here, since CardRow reads them from the elements.
 */
const SKELETONS = [0, 1, 2].map(index => <GuideItemSkeleton key={`skeleton-${index}`} cardSize="Medium" />);

/** Renders the cards up to a screen ahead, each in its place. Those that have been rendered stay. */
function CardRow({ cards }: { cards: readonly ReactElement[] }) {
  const { width } = useWindowDimensions();
  const [farthest, setFarthest] = useState(0);

  function renderAhead({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // Rounded up to whole screens, so the many scroll events change the state only about once per
    // screen. With a width of 400, an offset of 410 gives 800.
    const wholeScreens = Math.ceil(nativeEvent.contentOffset.x / width) * width;
    // The maximum keeps cards in place when the user scrolls back, and ignores the negative
    // offsets of a bounce at the start.
    setFarthest(earlier => Math.max(earlier, wholeScreens));
  }

  // A card is rendered if its slot starts before farthest plus two screens. At first, with a width
  // of 400, that means before 800: the visible screen and the next.
  return (
    <ScrollView
      horizontal
      nestedScrollEnabled
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      onScroll={renderAhead}
      contentContainerStyle={styles.row}
    >
      {cards.map((card, index) => (
        <View key={card.key} style={styles.slot}>
          {index * (MEDIUM_CARD.width + GAP) < farthest + 2 * width && card}
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * Used both by the row's style and to work out where a slot starts; the two have to agree.
 */
const GAP = 2 * Spacing.sm;

/**
 * The fixed width and minimum height hold the place of a slot that is still empty, and flexShrink
 * 0 keeps the slots from being squeezed.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: GAP, paddingHorizontal: Spacing.lg },
  slot: { width: MEDIUM_CARD.width, minHeight: MEDIUM_CARD.height, flexShrink: 0 },
});
