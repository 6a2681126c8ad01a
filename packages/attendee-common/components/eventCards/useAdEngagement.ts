import { useMemo } from 'react';
import { EngagementAction } from '../adEngagement/EngagementClient';
import { unrankedMetadata } from '../adEngagement/EngagementMetadata';
import { useSendEngagement } from '../adEngagement/useSendEngagement';
import type { EventCardProps } from './EventCardProps';

/** What a card reports to the ads service: an impression of every event, a click only on one with a record. */
export function useAdEngagement({
  id,
  engagementMetadata,
}: Pick<EventCardProps, 'id' | 'engagementMetadata'>) {
  const send = useSendEngagement();
  // A new record would count as a new impression.
  const unranked = useMemo(() => unrankedMetadata(id), [id]);
  return {
    listing: engagementMetadata ?? unranked,
    reportClick() {
      if (engagementMetadata) send(EngagementAction.CLICK, engagementMetadata);
    },
  };
}
