import { useT } from 'attendee-common';
import { icons } from 'pellucine';
import { EmptyStateView } from '../sharedViews/EmptyStateView';

/** The feed isn't built yet, so this is always its empty state. */
export function FeedListView() {
  const t = useT();
  return (
    <EmptyStateView
      icon={icons.Search}
      title={t('Nothing to show right now')}
      body={t('We could not find events for your area. Try changing your location or check back later.')}
    />
  );
}
