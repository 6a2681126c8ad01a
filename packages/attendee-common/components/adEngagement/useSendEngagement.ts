import { type EngagementAction, EngagementClient } from './EngagementClient';
import type { EngagementMetadata } from './EngagementMetadata';
import { useEngagementScope } from './engagementScope';

/** Reports what the user does with a listing, together with the place where the calling component shows it. */
export function useSendEngagement() {
  const { engagementInterface, engagementSubInterface, engagementRetrivalContext } = useEngagementScope();
  return (action: EngagementAction, metadata: EngagementMetadata) =>
    EngagementClient.send(
      action,
      metadata,
      engagementInterface,
      engagementSubInterface,
      engagementRetrivalContext,
    );
}
