/*
 * Turns the steps of a refund request into screen views and events with fixed names. The exported
 * functions go through two private helpers, which hand everything to the feature's shared
 * telemetry object. Nothing is returned, so a caller can't tell whether a report arrived.
 */
import type { ReasonId } from '../refundRecords';
import { telemetry } from './telemetry';

/**
 * Opening the selection reports two views, its own and the general one, which the reason step
 * reports as well.
 */
export function openedItemSelection() {
  view('refund-requests-item-selection');
  view('RequestRefund');
}

export function openedReasonSelection() {
  view('refund-requests-reason-selection', { number_selected: '1' });
  view('RequestRefund');
}

export const openedReviewRequest = () => view('refund-requests-review-refund-request');

export const openedRequestDetails = () => view('refund-requests-refund-request-details');

export const cancelRefundRequest = () => send('My Tickets - Cancel Refund Request');

export const onGoBackFromReasonSelection = () => send('My Tickets - Go Back From Reason Selection');

export const onGoBackFromReviewRefund = () => send('My Tickets - Go Back From Review Refund');

export const onItemSelected = (count: number) =>
  send('My Tickets - Select Item', { number_selected: String(count) });

/**
 * Counts and flags are sent as text: 3 tickets with 1 selected become '3' and '1'.
 */
export const onItemContinue = (total: number, selected: number) =>
  send('My Tickets - Continue from Ticket Selection', {
    total_items: String(total),
    number_selected: String(selected),
  });

export const onReasonSelected = (reason: ReasonId) =>
  send('My Tickets - Select Refund Reason', { reason_selected: reason });

/**
 * Reports whether the user wrote details, as 'true' or 'false', and not what they wrote.
 */
export const onReasonContinue = (reason: ReasonId, hasDetails: boolean) =>
  send('My Tickets - Continue from Reason Selection', {
    reason_selected: reason,
    added_details: String(hasDetails),
  });

export function onReviewContinue() {
  send('My Tickets - Clicked Confirm');
  send('RequestRefund');
}

/**
 * Belongs after the service has taken the request, whereas `onReviewContinue` reports the press on
 * the button.
 */
export function onReviewConfirmed(reason: ReasonId, hasDetails: boolean) {
  send('My Tickets - Refund Request Successfully Created', {
    number_selected: '1',
    reason_selected: reason,
    added_details: String(hasDetails),
  });
  send('RequestRefundSubmit');
}

export const onReviewErrored = (message: string) =>
  send('My Tickets - Refund Request Failed', { refund_error_reason: message });

type Params = Record<string, string | number>;

function view(screen: string, customDimensions?: Params) {
  telemetry.trackScreenView({ screen, customDimensions });
}

function send(action: string, params?: Params) {
  telemetry.trackEvent({ action, params });
}
