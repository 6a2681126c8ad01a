/*
 * Turns the steps of the change flow into analytics events. Each exported function fixes an
 * event's name and gathers its parameters, then hands them to one of two private senders. The
 * senders add the common prefix, turn the values into texts and pass the result to the shared
 * telemetry object. Nothing is kept between calls.
 */
import { type ChangeProcess, isADateChange } from '../ChangeProcess';
import type { TransferrableEventsQuery } from '../data/transfers/transferRecords';
import { telemetry } from './telemetry';

/**
 * The one screen view without a process, since none has been chosen yet; its dimensions stay
 * undefined.
 */
export const openedProcessSelection = () => sendScreenView('consumer-loaded');

export const openedItemSelection = (process: ChangeProcess) =>
  sendScreenView('item-selection-loaded', { process });

export const openedNewEventSelection = (process: ChangeProcess) =>
  sendScreenView('event-selection-loaded', { process, number_selected: 1 });

export const openedNewItemSelection = (process: ChangeProcess) =>
  sendScreenView('new-item-selection-loaded', { process, number_selected: 1 });

export const openedReviewChanges = (process: ChangeProcess, moreExpensive: boolean) =>
  sendScreenView('review-changes-loaded', { process, number_selected: 1, more_expensive: moreExpensive });

/**
 * The name of the event depends on the process, which is also sent as a parameter.
 */
export const onProcessSelected = (process: ChangeProcess) =>
  sendEvent(isADateChange(process) ? 'event-selected' : 'ticket-selected', { process });

export const onProcessConfirmed = (process: ChangeProcess) => sendEvent('process-continue', { process });

export const onOrderReceived = (process: ChangeProcess, count: number) =>
  sendEvent('order-received', { process, number_items: count });

export const onItemSelected = (process: ChangeProcess, count: number) =>
  sendEvent('item-selected', { process, number_selected: count });

export const onItemConfirmed = (process: ChangeProcess, itemCount: number, selectedCount: number) =>
  sendEvent('item-continue', { process, number_items: itemCount, number_selected: selectedCount });

/**
 * Filters exist only for events, so the process is fixed to "date" here and in the other event
 * functions.
 */
export const onFilterSelected = (query: TransferrableEventsQuery) =>
  sendEvent('event-filter-selected', { ...filterParams(query), process: 'date' });

export const onEventsReturned = (count: number, query: TransferrableEventsQuery) =>
  sendEvent('events-returned', { ...filterParams(query), process: 'date', results_returned: count });

export const onEventSelected = () => sendEvent('new-event-selected', { process: 'date' });

export const onEventConfirmed = () => sendEvent('event-continue', { process: 'date' });

export const onNewItemsReceived = (process: ChangeProcess, count: number) =>
  sendEvent('new-items-returned', { process, results_returned: count });

/**
 * These four run `pricedEvent` while the module loads. That works because function declarations
 * are hoisted; `PREFIX`, a constant further down, is read only when an event is sent.
 */
export const onNewItemSelected = pricedEvent('new-item-selected');
export const onNewItemConfirmed = pricedEvent('ticket-continue');
export const onTransferAttempt = pricedEvent('summary-continue');
export const onTransferConfirmed = pricedEvent('transfer-confirmed');

/**
 * Returns a sender for one action, so that the events which carry `more_expensive` share their
 * parameters.
 */
function pricedEvent(action: string) {
  return (process: ChangeProcess, moreExpensive: boolean) =>
    sendEvent(action, { process, more_expensive: moreExpensive });
}

type Params = Record<string, string | number | boolean>;

/**
 * Goes before both screen names and actions: "item-selected" is sent as
 * "ticket-change-item-selected".
 */
const PREFIX = 'ticket-change-';

function sendScreenView(screen: string, dimensions?: Params) {
  telemetry.trackScreenView({ screen: PREFIX + screen, customDimensions: dimensions && asTexts(dimensions) });
}

function sendEvent(action: string, params: Params) {
  telemetry.trackEvent({ action: PREFIX + action, params: asTexts(params) });
}

/**
 * Numbers and booleans become strings: `{ number_selected: 1, more_expensive: false }` gives "1"
 * and "false".
 */
const asTexts = (params: Params) =>
  Object.fromEntries(Object.entries(params).map(([name, value]) => [name, String(value)]));

/**
 * Maps the sort fields of the query to the short names that the filters are reported under.
 */
const FiltersMapping = { name: 'name', start_date: 'date', start_time: 'time' } as const;

/**
 * Describes a query by which filters are set, not by their values. With a name, both start dates
 * and sorting by `start_time`, it gives `filters_selected: 'name, date'` and `sorting: 'time'`.
 */
function filterParams(query: TransferrableEventsQuery): Params {
  // A range counts only with both ends set. The checks are against undefined, so an empty name
  // still counts as a filter.
  const filters = [
    query.name !== undefined && 'name',
    query.start_date_from !== undefined && query.start_date_to !== undefined && 'date',
    query.start_time_from !== undefined && query.start_time_to !== undefined && 'time',
  ].filter(Boolean);
  // Spreading false or undefined adds nothing, so a parameter without a value is left out rather
  // than sent empty.
  return {
    ...(filters.length > 0 && { filters_selected: filters.join(', ') }),
    ...(query.sort_by && { sorting: FiltersMapping[query.sort_by] }),
  };
}
