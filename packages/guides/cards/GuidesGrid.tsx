import { LoadingArea } from 'attendee-common';
import { Columns } from './Columns';
import type { GuideCardsProps } from './GuideCardsProps';
import { GuideCarouselTestIds } from './GuideCarouselTestIds';
import { GuideItem } from './GuideItem';
import { GuideItemSkeleton } from './GuideItemSkeleton';

export function GuidesGrid({ testID, guides, pending, ...actions }: GuideCardsProps) {
  const grid = (
    <Columns
      testID={testID}
      numColumns={2}
      data={pending ? [undefined, undefined] : guides}
      renderItem={(guide, column) =>
        guide ? (
          <GuideItem
            key={column}
            {...actions}
            guide={guide}
            cardSize="Small"
            testIds={GuideCarouselTestIds.Indexed(column).Jubrel}
          />
        ) : (
          <GuideItemSkeleton key={`skeleton-${column}`} cardSize="Small" />
        )
      }
    />
  );
  return pending ? <LoadingArea>{grid}</LoadingArea> : grid;
}
