/*
 * Requests completions for the typed text and hands the response to the reader together with the
 * types asked for, so that both sides agree on which lists count. A failure is logged and then
 * passed on to the caller.
 */
import { platformApi } from 'attendee-common';
import { logAction } from '../../telemetry/diagnostics';
import { getErrorLogAction, LogActions } from '../../telemetry/LogActions';
import { expandDestinationSearchAutocomplete } from '../destinationSearch/expansions';
import { type AutocompleteResponse, readAutocompleteResponse } from './readAutocompleteResponse';

const PATH = '/destination/search/autocomplete/';

export async function searchAutocomplete(
  q: string,
  onlineEventsOnly: boolean,
  placeId: string | undefined,
  wantsEvents: boolean,
  wantsOrganizers: boolean,
  wantsCategories: boolean,
): Promise<AutocompleteResponse> {
  const wanted = { query: true, category: wantsCategories, event: wantsEvents, organizer: wantsOrganizers };
  // Plain queries are always among the types. The key order above sets the order in the request,
  // for example "query,category,event,organizer".
  const types = Object.entries(wanted).flatMap(([type, isWanted]) => (isWanted ? [type] : []));
  // The text goes out untrimmed, and an online search leaves out the place even if one is given.
  const parameters = {
    q,
    online_events_only: String(onlineEventsOnly),
    'expand.destination_event': expandDestinationSearchAutocomplete.join(','),
    completion_types: types.join(','),
    ...(placeId && !onlineEventsOnly && { place_id: placeId }),
  };
  try {
    return readAutocompleteResponse(await platformApi.get(PATH, parameters, { hasFallback: true }), types);
  } catch (error) {
    logAction(getErrorLogAction(LogActions.SEARCH_AUTO_COMPLETE), { error, url: PATH, parameters });
    throw error;
  }
}
