/*
 * Offers start, stop and abandon functions for the timed parts of the refund flow. Each set is
 * bound to one trace object when the module loads, so callers needn't pass names that have to
 * match.
 */
import { type TraceInfo, useRegisterScreenTTI as useFirstFrameTrace } from 'attendee-common';
import { telemetry } from './telemetry';

const { ttiTrace, networkTrace } = telemetry;

export function useRegisterScreenTTI(label: string) {
  useFirstFrameTrace(ttiTrace(label));
}

/**
 * The screen traces leave out the third function, so they can be started and stopped but not
 * abandoned.
 */
export const [startItemSelection, stopItemSelection] = stepsOf(ttiTrace('ItemSelection'));
export const [startReasonSelection, stopReasonSelection] = stepsOf(ttiTrace('ReasonSelection'));
export const [startRequestDetails, stopRequestDetails] = stepsOf(ttiTrace('RequestDetails'));

export const [startGetReasons, stopGetReasons, abandonGetReasons] = stepsOf(networkTrace('GetReasons'));
export const [startPaymentMethod, stopPaymentMethod, abandonPaymentMethod] = stepsOf(
  networkTrace('PaymentMethod'),
);
export const [startConfirmRefund, stopConfirmRefund, abandonConfirmRefund] = stepsOf(
  networkTrace('ConfirmRefund'),
);
export const [startGetBasicInfo, stopGetBasicInfo, abandonGetBasicInfo] = stepsOf(networkTrace('BasicInfo'));

/**
 * `void` drops whatever telemetry returns, so callers can't wait for it.
 */
function stepsOf(trace: TraceInfo): [start: () => void, stop: () => void, abandon: () => void] {
  return [
    () => void telemetry.startTrace(trace),
    () => void telemetry.stopTrace(trace),
    () => void telemetry.abandonTrace(trace),
  ];
}
