/** The reasons that the platform takes, in the order in which the form offers them. */
export const LEGACY_REFUND_REASONS = [
  { key: 'duplicate_order', text: 'Duplicate order' },
  { key: 'event_cancelled', text: 'Event cancelled or postponed' },
  { key: 'dissatisfied_with_event', text: 'Dissatisfied with event' },
  { key: 'no_longer_able_to_attend', text: 'No longer able to attend' },
  { key: 'other_reason_not_listed', text: 'Other reason not listed' },
  { key: 'alternate_resolution_offered', text: 'Alternate resolution offered' },
  { key: 'covid_19', text: 'COVID-19' },
  { key: 'forgot_to_use_discount_or_promo_code', text: 'Forgot to use discount or promo code' },
  { key: 'purchased_the_wrong_ticket', text: 'Purchased the wrong ticket' },
  { key: 'request_inaccurate', text: 'Request reason is inaccurate' },
  { key: 'request_not_within_event_refund_policy', text: "Request not within event's refund policy" },
  { key: 'refunded_offline', text: 'Order refunded offline' },
  { key: 'ticket_price_or_taxes_changed', text: 'Ticket price or taxes changed' },
  { key: 'unknown', text: 'Unknown' },
] as const;

/** The reason in words; one that we don't know stays as it is. */
export const refundReasonText = (reason: string): string =>
  LEGACY_REFUND_REASONS.find(({ key }) => key === reason)?.text ?? reason;
