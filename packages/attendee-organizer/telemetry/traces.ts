/*
 * Names what the organizer screens report to the host's diagnostics, and runs requests under those
 * names. Each request constant carries the telemetry it belongs to, the profile's or the
 * collections', so `traceRequest` learns from the constant alone where to report. The request's
 * result is returned as it is.
 */
import { asRecord, asText, createTelemetry, type LogAttributes, type Telemetry } from 'attendee-common';
import { Platform } from 'react-native';

const profile = createTelemetry({
  feature: Platform.OS === 'ios' ? 'organizer_profile' : 'Organizer Profile',
});
/**
 * The same name on both platforms, unlike the profile's.
 */
const collections = createTelemetry({ feature: 'collections' });

export const ORGANIZER_PROFILE_TTI = profile.ttiTrace('organizer_profile_tti');
export const ORGANIZER_PROFILE_VIEW = profile.view('organizer_profile');
export const COMPLETED_EVENTS_TTI = profile.ttiTrace('completed_events_tti');
export const COMPLETED_EVENTS_VIEW = profile.view('completed_events');
export const COLLECTION_DETAILS_TTI = collections.ttiTrace('collection_details_tti');
export const COLLECTION_DETAILS_VIEW = collections.view('collection_details');
export const PAST_EVENTS_TTI = collections.ttiTrace('past_events_tti');
export const PAST_EVENTS_VIEW = collections.view('past_events');

export const FETCH_ORGANIZER = requestTrace(profile, 'fetch_organizer');
/**
 * Its label goes without "_latency". The spread must come first, or it would put the longer label
 * back; the names of both actions stay as `requestTrace` makes them.
 */
export const FETCH_ORGANIZER_VERIFICATION = {
  ...requestTrace(profile, 'fetch_organizer_verification'),
  label: 'fetch_organizer_verification',
};
export const FETCH_ORGANIZER_QUALITY_SIGNALS = requestTrace(profile, 'fetch_organizer_quality_signals');
export const FETCH_ORGANIZER_EVENTS = requestTrace(profile, 'fetch_organizer_events');
export const FETCH_ORGANIZER_DESCRIPTION = requestTrace(profile, 'fetch_organizer_description');
export const FETCH_ORGANIZER_COLLECTIONS = requestTrace(profile, 'fetch_organizer_collections');
export const FETCH_COLLECTION_EVENTS = requestTrace(collections, 'fetch_collection_events');

interface TracedRequest<Result> {
  request: () => Promise<Result>;
  /** The message with which the call fails, whatever went wrong. By default the request's own error is passed on. */
  failure?: string;
  /** For the log actions of both outcomes. */
  attributes?: LogAttributes;
}

/** Runs a request and reports it to the host's diagnostics, which never delay it or make it fail. */
export async function traceRequest<Result>(
  { telemetry, ...trace }: ReturnType<typeof requestTrace>,
  { request, failure, attributes }: TracedRequest<Result>,
): Promise<Result> {
  try {
    // Without `await` the promise would leave the `try` before it rejects, and `failure` would
    // never replace the error.
    return await telemetry.traceRequest(trace, request, {
      success: attributes && (() => attributes),
      // The attributes come last, so a `message` among them would replace the request's own.
      error: error => ({ message: getErrorMessage(error), ...attributes }),
    });
  } catch (error) {
    // The log and the caller may get different messages: a request that fails with "No connection"
    // is logged so, while the caller sees "Failed to fetch organizer events".
    throw failure === undefined ? error : new Error(failure);
  }
}

/**
 * From "fetch_organizer" it makes "fetch_organizer_latency", "fetch_organizer_success" and
 * "fetch_organizer_error". It has to stay a function declaration, which is hoisted, because the
 * constants above call it on import.
 */
function requestTrace(telemetry: Telemetry, name: string) {
  return {
    telemetry,
    label: `${name}_latency`,
    successAction: `${name}_success`,
    errorAction: `${name}_error`,
    onlyIfStarted: true,
  };
}

/**
 * Anything can be thrown, not only an `Error`, so a value without a readable message is logged as
 * "Unknown error".
 */
const getErrorMessage = (error: unknown) => asText(asRecord<Error>(error)?.message) ?? 'Unknown error';
