/*
 * Names traces and log actions and hands them to the shared telemetry. A trace's start and stop
 * are matched only by their label, so both must be given the same one.
 */
import { telemetry } from './telemetry';

export const MetricsTraceLabel = {
  MY_TICKETS: 'MyTickets',
  PAST_TICKETS: 'PastTickets',
  TICKET_DETAILS: 'TicketDetails',
  TICKET_DETAIL: 'TicketDetail',
  TICKET_LIST: 'TicketList',
} as const;

export type MetricsTraceLabel = (typeof MetricsTraceLabel)[keyof typeof MetricsTraceLabel];

export const logAction = telemetry.logAction;

/**
 * `fetchOrder` becomes `fetchOrderSuccess`, which `reported` logs after the plain label.
 */
export const getSuccessLogAction = (label: string) => `${label}Success`;
export const getErrorLogAction = (label: string) => `${label}Error`;

export const startTraceForTimeToInteract = (label: MetricsTraceLabel) =>
  telemetry.startTrace(telemetry.ttiTrace(label));

export const stopTraceForTimeToInteract = (label: MetricsTraceLabel) =>
  telemetry.stopTrace(telemetry.ttiTrace(label));

export const stopStartupTraceForTimeToInteract = () => telemetry.stopStartupTrace('tickets');
