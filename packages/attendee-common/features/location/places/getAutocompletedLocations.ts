import { Logger } from '../../../logger/Logger';
import { asList, asRecord, asText } from '../../../outsideData/readers';
import { withQuery } from '../../../requests/encodeQuery';
import { fetchJson } from '../../../requests/fetchJson';
import { RequestError } from '../../../requests/RequestError';
import { settings } from '../../../settings';
import { getUserLanguageCode } from './getUserLanguageCode';
import type { LookupOptions } from './LookupOptions';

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
    Logger.error('[getAutocompletedLocations] catched:', error);
    onFailure?.({ error, url, params: { input, ...params } });
    throw error;
  }
}

/** The key of the place search. */
export const getApiKey = () => settings.places.key;

async function askForPredictions(address: string): Promise<Prediction[]> {
  try {
    const headers = { 'Content-Type': 'application/json' };
    const answer = await fetchJson<unknown>(address, {
      headers,
      secret: getApiKey(),
      // Out of date with the next letter.
      hasFallback: true,
    });
    return readPredictions(answer) ?? [];
  } catch (error) {
    // The service may send its suggestions under the status of an error.
    const predictions = error instanceof RequestError ? readPredictions(error.body) : undefined;
    if (predictions) return predictions;
    throw error;
  }
}

const readPredictions = (answer: unknown) => asList(asRecord(answer)?.predictions, readPrediction);

function readPrediction(value: unknown): Prediction | undefined {
  const prediction = asRecord<Prediction>(value);
  const place_id = asText(prediction?.place_id);
  const description = asText(prediction?.description);
  return place_id && description ? { place_id, description } : undefined;
}
