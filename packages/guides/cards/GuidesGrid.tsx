import { LoadingArea } from 'attendee-common';
import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { DisplayGuide } from '../data/model/Guide';
import { Columns } from './Columns';
import type { CardActions } from './GuideCardsProps';
import { GuideCarouselTestIds } from './GuideCarouselTestIds';
import { GuideItem } from './GuideItem';
import { GuideItemSkeleton } from './GuideItemSkeleton';
import { useCardDimensions } from './SizeConfig';

interface Props extends CardActions {
  testID?: string;
  /** Undefined keeps the place of a guide that is still loading. */
  guides: readonly (DisplayGuide | undefined)[];
}

export function GuidesGrid({ testID, guides, ...actions }: Props) {
  const cards = guides.map((guide, index) =>
    guide ? (
      <GuideItem
        // biome-ignore lint/suspicious/noArrayIndexKey: a card is its position
        key={index}
        {...actions}
        guide={guide}
        cardSize="Small"
        testIds={GuideCarouselTestIds.Indexed(index % 2).Jubrel}
      />
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: a card is its position
      <GuideItemSkeleton key={index} cardSize="Small" />
    ),
  );
  const grid = <CardColumns testID={testID} cards={cards} />;
  return guides.some(Boolean) ? grid : <LoadingArea>{grid}</LoadingArea>;
}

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
