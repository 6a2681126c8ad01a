/** What the refund service says about an order. */
export interface OrderInfo {
  id: string;
  displaySummary: boolean;
  /** Whether the refund flow serves this order. */
  eligible: boolean;
  items: RefundItem[];
}

/** One ticket that can be refunded. */
export interface RefundItem {
  /** The attendee's. */
  id: string;
  /** The seat. The refund service never names one. */
  unit?: string;
  /** The ticket class. */
  class: string;
  name: string;
  attendeeName: string;
  costs: { basePrice: RefundCost; quorviaFee: RefundCost };
}

export interface RefundCost {
  display: string;
  currency: string;
  /** In minor units. */
  value: number;
  major_value: string;
}

/** What a selection of tickets comes to. All amounts are texts for display. */
export interface RefundInfo {
  /** By ticket class. */
  types: Record<string, { name: string; number: number; total: string }>;
  subtotal: string;
  /** Empty where there is none. */
  fee: string;
  total: string;
}

/** What the refund flow starts with. */
export interface IntegrableRefundProps {
  order: string;
  event: { title: string; image: string; date: string; order: string };
  items: RefundItem[];
  displaySummary: boolean;
  payment: { name: string; email: string };
  policy: string;
  refund?: RefundInfo;
  selected?: { attendeeId: string }[];
  /** Its presence makes the reason the first screen. */
  skipItemSelection?: boolean;
  reason?: { id: ReasonId; name: string; details: string };
}

/** Sent back to the service in the type in which it came. */
export type ReasonId = string | number;

export interface Reason {
  id: ReasonId;
  description: string;
}

/** The flow's props once the user has made every choice. */
export type ReviewedRefund = IntegrableRefundProps &
  Required<Pick<IntegrableRefundProps, 'refund' | 'selected' | 'reason'>>;

/** A refund request that has been sent. */
export interface RefundDetails {
  id?: string | number;
  order?: string;
  request?: string | number;
  /** The order's tickets. */
  total?: number;
  /** The tickets that the request concerns. */
  number?: number;
  status?: string;
  reason?: string;
  message?: string;
  payment?: { name?: string; email?: string };
  method?: string;
  processedDate?: string;
  displaySummary?: boolean;
  summary?: RefundInfo;
}
