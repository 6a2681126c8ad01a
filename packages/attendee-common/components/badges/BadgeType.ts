/** What an event's chip can say about it. */
export const BadgeType = {
  early_bird: 'early_bird',
  popular: 'popular',
  new: 'new',
  few_tickets: 'few_tickets',
  sales_end_soon: 'sales_end_soon',
  going_fast: 'going_fast',
  canceled: 'canceled',
  not_yet_on_sale: 'not_yet_on_sale',
  postponed: 'postponed',
  sales_ended: 'sales_ended',
  sold_out: 'sold_out',
  free: 'free',
  unavailable: 'unavailable',
} as const;

/**
 * The union of the values above. A new entry there needs one in the `looks` record of
 * `convertBadgeData` too, or that won't compile.
 */
export type BadgeType = (typeof BadgeType)[keyof typeof BadgeType];
