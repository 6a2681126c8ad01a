import { Fragment } from 'react';
import { FullEventCardSkeleton } from '../eventCard/FullEventCardSkeleton';
import type { SavedEventsFeed } from '../feed/useSavedEventsFeed';

interface Props {
  feed: SavedEventsFeed;
  contentWidth: number;
}

export function ListHeader({ feed, contentWidth }: Props) {
  return (
    <>
      {feed.screenContents.map(({ key, render }) => (
        <Fragment key={key}>{render()}</Fragment>
      ))}
      {feed.screenStatus === 'LoadingEvents' && (
        <>
          <FullEventCardSkeleton maxContentWidth={contentWidth} />
          <FullEventCardSkeleton maxContentWidth={contentWidth} />
        </>
      )}
    </>
  );
}
