/** What the flow that changes an order starts with. */
export interface IntegrableChangesProps {
  /** The order's id. */
  id: string;
  /** Offers another date or time of the event. */
  canChange: boolean;
  /** Offers another type of ticket. */
  canTransfer: boolean;
}
