/*
 * Asks the platform for the week's trending terms and reduces the nested response to a short list.
 * Every failure in the request or in reading it ends in the same catch, so callers get an empty
 * list and need no error handling.
 */
import { asList, asRecord, asText, platformApi, required } from 'attendee-common';
import { logAction } from '../../telemetry/diagnostics';
import { getErrorLogAction, LogActions } from '../../telemetry/LogActions';

interface TrendingSearch {
  term: string;
}

const TRENDING_SEARCH_URL = '/trending/';
const COUNT = 5;

/** This week's top searches at a location slug; none after a failure. */
export async function getTrendingSearches(location: string): Promise<TrendingSearch[]> {
  const body = { location, timeframe: 'week', nums_searches: String(COUNT) };
  try {
    const trending = asRecord(asRecord(await platformApi.get(TRENDING_SEARCH_URL, body))?.trending);
    // A response without the list throws here, which gets it logged like a failed request.
    return required(asList(trending?.trending_searches, readSearch), 'trending_searches').slice(0, COUNT);
  } catch (error) {
    logAction(getErrorLogAction(LogActions.TRENDING), { error, TRENDING_SEARCH_URL, body });
    return [];
  }
}

function readSearch(value: unknown): TrendingSearch | undefined {
  const term = asText(asRecord(value)?.term);
  return term ? { term } : undefined;
}
