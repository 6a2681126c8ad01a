import { constructFromSymbol } from 'date-fns/constants';

/**
 * A date whose own fields are those of UTC, for what a clock somewhere shows. An ordinary date has the fields of the
 * phone's clock, and can't show the hour that this clock skips in spring.
 */
export const wallClock = (time: number | string | Date): Date =>
  Object.setPrototypeOf(new Date(time), utcFields);

/** The offset of 0 alone doesn't tell: a phone in London has it in winter, too. */
export const isWallClock = (date: Date): boolean => Object.getPrototypeOf(date) === utcFields;

const utcFields: Record<string | symbol, unknown> = Object.create(Date.prototype);
utcFields.getDay = Date.prototype.getUTCDay;
utcFields.getTimezoneOffset = () => 0;
// Asked by date-fns for each copy.
utcFields[constructFromSymbol] = wallClock;
for (const field of ['FullYear', 'Month', 'Date', 'Hours', 'Minutes', 'Seconds', 'Milliseconds'] as const) {
  utcFields[`get${field}`] = Date.prototype[`getUTC${field}`];
  utcFields[`set${field}`] = Date.prototype[`setUTC${field}`];
}
