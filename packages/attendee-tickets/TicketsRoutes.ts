import type { NativeStackScreenProps } from '@react-navigation/native-stack';

/** What each route of the stack takes. Parameters that come from a path are texts. */
export type TicketsRoutes = {
  MyTickets: undefined;
  TicketDetails: TicketDetailsParams;
  RequestRefund: { order_id: string };
  OrderDetails: { order_id: string };
  RequestRefundDetails: {
    /** A refund request of the order, as JSON. Only its id counts: anybody can write a link. */
    refund_request: string;
    order_id: string;
  };
  RefundRequestDetails: Record<string, unknown>;
  EditTicketInformation: { order_id: string };
  TicketChanges: { id: string; canChange: boolean; canTransfer: boolean };
  RefundRequest: Record<string, unknown>;
};

interface TicketDetailsParams {
  order_id: string;
  /** What became of a request for a refund. A record, because a link can bring only texts. */
  refundRequest?: { outcome: RefundRequestOutcome };
  needsAdditionalInfo?: 'true' | 'false';
  /** The signature of a ticket link that opens without a sign-in. */
  sig?: string;
}

/** "unknown": there was no response, so the request may have gone through. */
export type RefundRequestOutcome = 'sent' | 'failed' | 'unknown';

export type TicketsScreenProps<Route extends keyof TicketsRoutes> = NativeStackScreenProps<
  TicketsRoutes,
  Route
>;
