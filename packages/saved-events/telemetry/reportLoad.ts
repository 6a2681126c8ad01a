/*
 * Reports the start and the outcome of a load twice: as a log line and as an analytics event from
 * `Tracking.Process`.
 */
import { Logger, logLine } from 'attendee-common';
import { Tracking } from './Tracking';
import { trackEvent } from './telemetry';

const { LoadSavedEventsAttempt, LoadSavedEventsSuccess, LoadSavedEventsFailure } = Tracking.Process;

/** Logs and tracks each load of the saved events. */
export const reportLoad = {
  started(bookmarkCount: number) {
    SavedLogger.log('Loading Saved Events');
    trackEvent(LoadSavedEventsAttempt(bookmarkCount));
  },
  succeeded(eventCount: number) {
    SavedLogger.log('Successfully Loaded Saved Events');
    trackEvent(LoadSavedEventsSuccess(eventCount));
  },
  failed(error: unknown) {
    SavedLogger.log('Unable to load Saved Events:', error);
    // Anything can be thrown, so a value that is no `Error` is turned into text: undefined becomes
    // 'undefined'.
    trackEvent(LoadSavedEventsFailure(error instanceof Error ? error.message : String(error)));
  },
};

/**
 * Declared below its users, which works because they read it only when called.
 */
const SavedLogger = {
  log: (...values: unknown[]) => Logger.log(logLine('Saved', values)),
};
