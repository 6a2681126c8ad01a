import { Backend } from './Backend';

export type { SentEvent } from './analytics/AnalyticsService';
export type { RecordedRequest } from './Backend';
export type { Fault } from './backend/Faults';
export { type CardEvent, cardEvents as events } from './events/cardEvents';
export { type EventRecord, noRefunds, refundsUntil } from './events/eventRecord';
export { type DateRecord, dateRecord, eventTimes } from './events/eventTimes';
export { buildCosts } from './money/buildCosts';
export { buildBarcode, buildOrder } from './orders/buildOrder';
export type { AttendeeRecord, OrderRecord, RefundRequestRecord } from './orders/OrderRecord';
export { orderIds } from './orders/orderCases';
export { organizers } from './organizers/organizers';
export { framePage } from './pages/framePage';
export { signatureOf } from './pages/ticketPages';
export { type Person, people } from './people/people';

/** The one backend of this script runtime. */
export const backend = new Backend();
