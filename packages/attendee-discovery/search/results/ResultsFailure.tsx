/*
 * Offers a retry in place of results that failed to load, with the title from `useFailureTitle`
 * and the action from the caller.
 */
import { useFailureTitle, useT } from 'attendee-common';
import { EmptyStateView } from '../../sharedViews/EmptyStateView';

/** Stands where a page of results would. */
export function ResultsFailure({ onRetry }: { onRetry(): void }) {
  const t = useT();
  return (
    <EmptyStateView
      title={useFailureTitle()}
      body={t("We couldn't load the results.")}
      buttonTitle={t('Try again')}
      onButtonPress={onRetry}
    />
  );
}
