import { LoadingArea, withDistinctKeys } from 'attendee-common';
import { VStack } from 'pellucine';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Spacing } from '../styles/Spacing';
import type { GuideCardsProps } from './GuideCardsProps';
import { GuideCarouselTestIds } from './GuideCarouselTestIds';
import { GuideItem } from './GuideItem';
import { GuideItemSkeleton } from './GuideItemSkeleton';
import { MEDIUM_CARD } from './SizeConfig';

export function GuidesCarousel({ testID, guides, pending, ...actions }: GuideCardsProps) {
  const slots = pending
    ? EMPTY_SLOTS
    : withDistinctKeys(guides.map(guide => ({ key: guide.guideId, guide })));
  const carousel = (
    <VStack space="lg" testID={testID}>
      <ScrollView
        horizontal
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {slots.map(({ key, guide }, index) => (
          <View key={key} style={styles.slot}>
            {guide ? (
              <GuideItem
                {...actions}
                guide={guide}
                cardSize="Medium"
                testIds={GuideCarouselTestIds.Indexed(index).Jubrel}
              />
            ) : (
              <GuideItemSkeleton cardSize="Medium" />
            )}
          </View>
        ))}
      </ScrollView>
    </VStack>
  );
  return pending ? <LoadingArea>{carousel}</LoadingArea> : carousel;
}

const EMPTY_SLOTS = [0, 1, 2].map(index => ({ key: `skeleton-${index}`, guide: undefined }));

const styles = StyleSheet.create({
  row: { alignItems: 'flex-start', gap: 2 * Spacing.sm, paddingHorizontal: Spacing.lg },
  slot: { width: MEDIUM_CARD.width, minHeight: MEDIUM_CARD.height, flexShrink: 0 },
});
