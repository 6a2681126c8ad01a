import { asRecord, isOutcomeUnknown } from 'attendee-common';

export type ChangesFailure = ResponseError | typeof TRANSFER_NOT_ENABLED | { message: string };

/** A response with a status outside 2xx. */
export interface ResponseError {
  response: { status: number; statusText: string };
}

/** The organizer does not offer changes for this ticket. */
export const TRANSFER_NOT_ENABLED = { type: 'TransferNotEnabled' } as const;

/** The ticket has been refunded, cancelled or changed since the order was saved. */
export const TICKET_HAS_CHANGED = { type: 'TicketHasChanged' } as const;

export const isHttpError = (value: unknown): value is ResponseError =>
  asRecord(value)?.response !== undefined;

export const isTransferNotEnabled = (value: unknown) => asRecord(value)?.type === TRANSFER_NOT_ENABLED.type;

/** The service has turned the transfer down in a response with a status of success. */
export const TRANSFER_REFUSED = { message: 'Transfer was a failure' };

/** Whether a write may have happened all the same. */
export const mayHaveGoneThrough = (failure: unknown) =>
  (isHttpError(failure) || failure instanceof Error) && isOutcomeUnknown(failure);

/** The service has turned the change down, perhaps because it no longer offers it at that price. */
export const isRefusal = (failure: unknown) =>
  failure === TRANSFER_REFUSED || (isHttpError(failure) && !isOutcomeUnknown(failure));

export const toFailure = (thrown: unknown): ChangesFailure =>
  isHttpError(thrown) || thrown instanceof Error ? thrown : { message: String(thrown) };
