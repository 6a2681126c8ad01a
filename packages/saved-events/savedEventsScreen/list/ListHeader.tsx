/*
 * Adds two card skeletons below the header's other contents while the status is LoadingEvents, so
 * that the cards' place is filled until they arrive.
 */
import { Fragment } from 'react';
import { FullEventCardSkeleton } from '../eventCard/FullEventCardSkeleton';
import type { SavedEventsFeed } from '../feed/useSavedEventsFeed';

export function ListHeader({ feed }: { feed: SavedEventsFeed }) {
  return (
    <>
      {feed.screenContents.map(({ key, render }) => (
        <Fragment key={key}>{render()}</Fragment>
      ))}
      {feed.screenStatus === 'LoadingEvents' && (
        <>
          <FullEventCardSkeleton />
          <FullEventCardSkeleton />
        </>
      )}
    </>
  );
}
