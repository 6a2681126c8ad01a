import type { EventRecord } from '../events/eventRecord';
import type { OrderRecord } from './OrderRecord';

const EXPANDABLE = [
  'refund_requests',
  'attendees',
  'attendees.assigned_unit',
  'event',
  'event.venue',
  'event.organizer',
  'event.logo',
  'event.refund_policy',
  'event.has_digital_content',
  'event.music_properties',
];

/** The platform sends these parts only to callers that name them; naming an inner part includes the outer one. */
export function expandOrder(order: OrderRecord, expand: unknown): OrderRecord {
  const named = String(expand ?? '').split(',');
  const left = EXPANDABLE.filter(part => !named.some(name => name === part || name.startsWith(`${part}.`)));
  const copy: OrderRecord = JSON.parse(JSON.stringify(order));
  if (copy.event?.status === 'live') copy.event.status = eventStatus(copy.event);
  for (const part of left) remove(copy, part.split('.'));
  return copy;
}

/** Two days after its end an event's books are closed. */
const CLOSING_TIME = 2 * 24 * 3600 * 1000;

function eventStatus({ start, end }: EventRecord) {
  const now = Date.now();
  if (now < Date.parse(start.utc)) return 'live';
  if (now < Date.parse(end.utc)) return 'started';
  return now < Date.parse(end.utc) + CLOSING_TIME ? 'ended' : 'completed';
}

function remove(record: object, [name = '', ...inner]: string[]): void {
  const value: unknown = Reflect.get(record, name);
  if (inner.length === 0) Reflect.deleteProperty(record, name);
  else if (Array.isArray(value)) for (const each of value) remove(each, inner);
  else if (value instanceof Object) remove(value, inner);
}
