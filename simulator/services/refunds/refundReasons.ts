/**
 * Lists the accepted reasons for a refund: a request sends the `id`, which is stored with the
 * order, and the `description` is looked up again when the details are shown.
 */
export const refundReasons = [
  { id: 'no_longer_able_to_attend', description: 'No longer able to attend' },
  { id: 'duplicate_order', description: 'Duplicate order' },
  { id: 'purchased_the_wrong_ticket', description: 'Purchased the wrong ticket' },
  { id: 'event_cancelled', description: 'Event cancelled or postponed' },
  { id: 'dissatisfied_with_event', description: 'Dissatisfied with event' },
  { id: 'forgot_to_use_discount_or_promo_code', description: 'Forgot to use discount or promo code' },
  { id: 'other_reason_not_listed', description: 'Other reason not listed' },
];
