export interface TicketAvailability {
  isFree: boolean;
  isSoldOut: boolean;
  /** `value` counts hundredths, whatever the currency. */
  minimumPrice?: { currency?: string; value: number };
}
