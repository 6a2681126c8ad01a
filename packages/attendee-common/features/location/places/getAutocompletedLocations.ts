import { withQuery } from '../../../requests/encodeQuery';
import { fetchJson } from '../../../requests/fetchJson';
import { RequestError } from '../../../requests/RequestError';
import { settings } from '../../../settings';
import type { LookupOptions } from './FailedLookup';
import { getUserLanguageCode } from './getUserLanguageCode';

/** A suggestion of the place search. */
export interface Prediction {
  /** The search service's own id of the place. */
  place_id: string;
  /** Such as "Chicago, IL, USA". */
  description: string;
}

interface AutocompleteOptions extends LookupOptions {
  /** The language of the suggestions, when it's not to follow the app's texts. */
  language?: string;
}

/** What the place search suggests for a typed text. */
export async function getAutocompletedLocations(
  input: string,
  { language, onFailure }: AutocompleteOptions = {},
): Promise<Prediction[]> {
  const url = `${settings.places.host}/maps/api/place/autocomplete/json`;
  const params = {
    types: 'neighborhood|locality|sublocality|country|administrative_area_level_1',
    language: language ?? (await getUserLanguageCode()),
    radius: '50000',
  };
  try {
    return await askForPredictions(withQuery(url, { input, key: getApiKey(), ...params }));
  } catch (error) {
    console.error('[getAutocompletedLocations] catched:', error);
    onFailure?.({ error, url, params: { input, ...params } });
    throw error;
  }
}

/** The key of the place search. */
export const getApiKey = () => settings.places.key;

interface PredictionsAnswer {
  predictions?: Prediction[];
}

async function askForPredictions(address: string): Promise<Prediction[]> {
  try {
    const headers = { 'Content-Type': 'application/json' };
    const answer = await fetchJson<PredictionsAnswer>(address, { headers, secret: getApiKey() });
    return answer.predictions ?? [];
  } catch (error) {
    // The service may send its suggestions under the status of an error.
    const { predictions } = ((error instanceof RequestError && error.body) || {}) as PredictionsAnswer;
    if (predictions) return predictions;
    throw error;
  }
}
