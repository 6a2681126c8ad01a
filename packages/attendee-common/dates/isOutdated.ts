import { toDay } from './instants';

const HOUR = 60 * 60 * 1000;

/** Whether lists of events that were loaded then have to be loaded anew: after an hour, and on another day. */
export const isOutdated = (loadedAt: number): boolean =>
  Date.now() - loadedAt >= HOUR || toDay(new Date(loadedAt)) !== toDay(new Date());
