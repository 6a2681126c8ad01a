import { useFailureTitle, useT } from 'attendee-common';
import { EmptyStateView } from './EmptyStateView';

/** Stands where the feed or a page of results would. */
export function EventsFailure({ onRetry }: { onRetry(): void }) {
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
