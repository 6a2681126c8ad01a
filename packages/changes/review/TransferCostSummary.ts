export interface TransferCostSummary {
  /** The new ticket type. */
  admissionType: string;
  /** The attendee's name. */
  name: string;
  /** In the order in which they are shown. */
  costs: Partial<Record<CostKey, CostAmount>>;
  total: string;
}

export type CostKey = 'price_difference' | 'fees' | 'shipping' | 'tax';

export interface CostAmount {
  display: string;
  currency: string;
  /** In major units. */
  value: number;
  major_value: string;
}
