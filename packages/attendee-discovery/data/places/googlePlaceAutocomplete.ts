import {
  asRecord,
  getAutocompletedLocations,
  type Prediction,
  RequestError,
  USER_CURRENT_LOCALE,
} from 'attendee-common';
import { LogActions } from '../../telemetry/LogActions';
import { reportFailedLookup } from './reportFailedLookup';

/** The places service's predictions for a typed text. Rejects without a response, or with one that isn't JSON. */
export async function googlePlaceAutocomplete(input: string): Promise<{ predictions: Prediction[] }> {
  try {
    const predictions = await getAutocompletedLocations(input, {
      language: USER_CURRENT_LOCALE,
      onFailure(failure) {
        const hasResponded = failure.error instanceof RequestError || failure.error instanceof SyntaxError;
        if (!hasResponded) reportFailedLookup(LogActions.GOOGLE_AUTO_COMPLETE, { ...failure });
      },
    });
    return { predictions };
  } catch (error) {
    // A JSON body counts as a response, whatever its status.
    if (error instanceof RequestError && asRecord(error.body)) return { predictions: [] };
    throw error;
  }
}
