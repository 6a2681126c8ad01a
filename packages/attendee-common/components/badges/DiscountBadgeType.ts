/**
 * Names the types of discount and the data that describes one; `early_bird` has a different value
 * here than in `BadgeType`.
 */
export const DiscountBadgeType = {
  bogo: 'bogo',
  discount_of: 'discount_of',
  early_bird: 'early_bird_discount',
} as const;

export type DiscountBadgeType = (typeof DiscountBadgeType)[keyof typeof DiscountBadgeType];

export interface DiscountBadgeData {
  type: DiscountBadgeType;
  /** For analytics, as it came. */
  amount: string;
  label: string;
  accessibilityLabel?: string;
}
