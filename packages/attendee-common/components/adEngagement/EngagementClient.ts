import { fireAndForget } from '../../devTracker/fireAndForget';
import { hostModules } from '../../host';
import type { EngagementMetadata } from './EngagementMetadata';
import type { RetrivalContext } from './engagementScope';
import { getAppFromPlatform, type PromotedInterface } from './promotedListings';

/** What a user does with a listing. */
export const EngagementAction = {
  CLICK: 'click',
  IMPRESSION: 'impression',
  HIDE_AD: 'hide-ad',
  REPORT_AD: 'report-ad',
} as const;
export type EngagementAction = (typeof EngagementAction)[keyof typeof EngagementAction];

export const AdsEngagementClient = {
  addRecord(record: object) {
    hostModules.AdsEngagementClientBridge.addRecord(record);
  },
};

/** Reports to the ads service, through the host, which sends the records on. Nobody waits for it. */
export const EngagementClient = {
  send(
    action: EngagementAction,
    metadata: EngagementMetadata,
    engagementInterface: PromotedInterface,
    subInterface: string,
    retrivalContext: RetrivalContext,
  ) {
    fireAndForget('Ad engagement', () =>
      AdsEngagementClient.addRecord({
        action,
        app: getAppFromPlatform(),
        interface: engagementInterface,
        sub_interface: subInterface,
        retrieval_context: retrivalContext,
        metadata,
      }),
    );
  },
};
