/** What the ads service needs to know of one listing. Passed on unchanged from the loaded list to every report. */
export interface EngagementMetadata {
  event_id: string;
  /** The listing's place among all listings of the feed or the search. */
  absolute_rank: number;
  /** Its place in its own list. */
  rank: number;
  page: number;
  urgency_signals: readonly string[];
  /** Only in a report. */
  feedback_context?: { email: string; comment: string; reason: string };
  [field: string]: unknown;
}

/** For an event that came without a record, so that its impression counts as well. */
export const unrankedMetadata = (eventId: string): EngagementMetadata => ({
  event_id: eventId,
  absolute_rank: -1,
  rank: -1,
  page: -1,
  urgency_signals: [],
});
