import { DevTrackerClient, fireAndForget, Logger, TraceInfoVariableType } from 'attendee-common';

const devTrackerClient = new DevTrackerClient();

const FEATURE = 'MyTickets';

export const MetricsTraceLabel = {
  MY_TICKETS: 'MyTickets',
  PAST_TICKETS: 'PastTickets',
  TICKET_DETAILS: 'TicketDetails',
  TICKET_DETAIL: 'TicketDetail',
  TICKET_LIST: 'TicketList',
} as const;

export type MetricsTraceLabel = (typeof MetricsTraceLabel)[keyof typeof MetricsTraceLabel];

/** Tells the host's diagnostics what the feature does. Never fails, and nobody has to wait for it. */
export async function logAction(label: string, attributes?: Record<string, unknown>): Promise<void> {
  await fireAndForget(label, async () => {
    if (attributes?.error) Logger.log('Logger', label, attributes.error);
    await devTrackerClient.logAction({ feature: FEATURE, label, attributes: readable(attributes) });
  });
}

export const getSuccessLogAction = (label: string) => `${label}Success`;
export const getErrorLogAction = (label: string) => `${label}Error`;

export async function startTraceForTimeToInteract(label: MetricsTraceLabel): Promise<void> {
  await fireAndForget('startTraceForTimeToInteract', () => devTrackerClient.startTrace(traceOf(label)));
}

export async function stopTraceForTimeToInteract(label: MetricsTraceLabel): Promise<void> {
  await fireAndForget('stopTraceForTimeToInteract', () => devTrackerClient.stopTrace(traceOf(label)));
}

export async function stopStartupTraceForTimeToInteract(): Promise<void> {
  await fireAndForget('stopStartupTraceForTimeToInteract', () =>
    devTrackerClient.stopStartupTrace('tickets'),
  );
}

const traceOf = (label: MetricsTraceLabel) => ({
  feature: FEATURE,
  label,
  variable: TraceInfoVariableType.timeToInteract,
});

/** An error reaches the host as an empty record; its message says something there. */
const readable = (attributes: Record<string, unknown> | undefined) =>
  attributes?.error instanceof Error ? { ...attributes, error: attributes.error.message } : attributes;
