import { LoadingArea } from 'attendee-common';
import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { View } from 'react-native';
import { Columns } from './Columns';
import type { GuideCardsProps } from './GuideCardsProps';
import { GuideCarouselTestIds } from './GuideCarouselTestIds';
import { GuideItem } from './GuideItem';
import { GuideItemSkeleton } from './GuideItemSkeleton';
import { useCardDimensions } from './SizeConfig';

export function GuidesGrid({ testID, guides, pending, ...actions }: GuideCardsProps) {
  const cards = guides.map((guide, index) => (
    <GuideItem
      // biome-ignore lint/suspicious/noArrayIndexKey: a card is its position
      key={index}
      {...actions}
      guide={guide}
      cardSize="Small"
      testIds={GuideCarouselTestIds.Indexed(index % 2).Jubrel}
    />
  ));
  return pending ? (
    <LoadingArea>
      <CardColumns testID={testID} cards={SKELETONS} />
    </LoadingArea>
  ) : (
    <CardColumns testID={testID} cards={cards} />
  );
}

const SKELETONS = [0, 1].map(column => <GuideItemSkeleton key={column} cardSize="Small" />);

/** Renders the cards in batches, each in its place: hundreds at once would hold up the phone. */
function CardColumns({ testID, cards }: { testID?: string; cards: readonly ReactNode[] }) {
  const dimensions = useCardDimensions('Small');
  const [count, setCount] = useState(BATCH_SIZE);
  useEffect(() => {
    if (count < cards.length) startTransition(() => setCount(count + BATCH_SIZE));
  }, [count, cards.length]);

  return (
    <Columns
      testID={testID}
      numColumns={2}
      data={cards.map((card, index) => index < count && card)}
      renderItem={(card, column) => (
        <View key={column} style={dimensions}>
          {card}
        </View>
      )}
    />
  );
}

const BATCH_SIZE = 12;
