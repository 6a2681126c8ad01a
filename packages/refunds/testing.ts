/*
 * Helpers for the refund tests: they build tickets as the service would send them, and replace
 * single responses of the simulated backend.
 */
import { backend } from 'simulator/services';
import { fromStatusItemDto } from './data/eligibility/fromOrderInfoDto';

export const SERVICE = '/refund-mobile/api/refundrequest';

/**
 * Amounts are in minor units: 2000 with a precision of 2 is 20.00.
 */
export function itemResponse(
  attendeeId: string,
  { ticketClassId = '1', amount = 2000, fees = 250, currency = 'USD' } = {},
) {
  return {
    attendeeId,
    ticketClassId,
    ticketName: `Class ${ticketClassId}`,
    attendeeName: `Guest ${attendeeId}`,
    tentativeRefundableAmount: { amount, currency, currencyPrecision: 2 },
    totalFees: { amount: fees, currency, currencyPrecision: 2 },
  };
}

export const buildItem = (...fields: Parameters<typeof itemResponse>) =>
  fromStatusItemDto(itemResponse(...fields));

/** Replaces the response of one path of the refund service; a text is sent as it is. Returns the undo. */
export function respond(path: string, body: unknown, status = 200) {
  const text = typeof body === 'string' ? body : JSON.stringify(body);
  // The `?` ends the path, so '/1' doesn't match '/12'. A second call reuses the spy and replaces
  // the first response; either undo removes both.
  const spy = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(async (url, init) =>
      String(url).includes(`${SERVICE}${path}?`) ? new Response(text, { status }) : backend.fetch(url, init),
    );
  return () => spy.mockRestore();
}
