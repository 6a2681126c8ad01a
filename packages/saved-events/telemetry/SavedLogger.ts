/*
 * Logs through the shared `Logger`, with every line labelled 'Saved'.
 */
import { Logger, logLine } from 'attendee-common';

export const SavedLogger = {
  log: (...values: unknown[]) => Logger.log(logLine('Saved', values)),
};
