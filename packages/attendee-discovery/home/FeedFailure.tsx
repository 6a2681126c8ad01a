import { useFailureTitle, useT } from 'attendee-common';
import { EmptyStateView } from '../sharedViews/EmptyStateView';

/** What the user finds after leaving the error screen by back instead of its button. */
export function FeedFailure({ onRetry }: { onRetry(): void }) {
  const t = useT();
  return (
    <EmptyStateView
      title={useFailureTitle()}
      body={t("We couldn't load the events.")}
      buttonTitle={t('Try again')}
      onButtonPress={onRetry}
    />
  );
}
