import { placeFromGooglePlaceId as fetchPlace } from 'attendee-common';
import { LogActions } from '../../telemetry/LogActions';
import { reportFailedLookup } from './reportFailedLookup';

/** The platform's place for a prediction's id; only coordinates where it has none of its own. */
export const placeFromGooglePlaceId = (googlePlaceId: string) =>
  fetchPlace(googlePlaceId, {
    onFailure: failure => reportFailedLookup(LogActions.GEO_PLACE_FROM_GOOGLE_PLACE_ID, { ...failure }),
  });
