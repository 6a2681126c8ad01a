import type { EngagementMetadata, PromotedInterface, RetrivalContext } from 'attendee-common';

/** The ad and where it was shown, as `PromotedTag` passes them. */
export interface ReportAdParams {
  metadata: EngagementMetadata;
  engagementInterface: PromotedInterface;
  engagementSubInterface: string;
  engagementRetrivalContext: RetrivalContext;
}

export type ReportAdRoutes = {
  ReportAdInfo: undefined;
  ReportAdForm: ReportAdParams | undefined;
};
