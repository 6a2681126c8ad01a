/*
 * Asks the destination search to count events by neighbourhood around a location and turns the
 * answer into a sorted list. The work is done in requestNeighborhoods; fetchNeighborhoodsData
 * wraps it and turns a rejection into an empty list. A caller that must tell a failure from a
 * place without neighbourhoods therefore needs requestNeighborhoods.
 */
import { Logger, type QVLocation } from 'attendee-common';
import { NEIGHBORHOOD_AGGREGATIONS } from '../../search/aggregations';
import { logAction } from '../../telemetry/diagnostics';
import { getErrorLogAction, LogActions } from '../../telemetry/LogActions';
import { withoutPrivateFields } from '../../telemetry/withoutPrivateFields';
import { destinationSearchPath } from '../destinationSearch/destinationSearchPath';
import { aggregationBody, requestAggregations } from './aggregationRequest';
import { extractSortedNeighborhoods, type NeighborhoodItem } from './extractSortedNeighborhoods';

/** The location's neighbourhoods, most events first; none after a failure. */
export const fetchNeighborhoodsData = (location?: QVLocation): Promise<NeighborhoodItem[]> =>
  requestNeighborhoods(location).catch(() => []);

/** The same, but rejects after a failure, which it has reported. */
export async function requestNeighborhoods(location?: QVLocation): Promise<NeighborhoodItem[]> {
  const url = destinationSearchPath();
  const body = aggregationBody(NEIGHBORHOOD_AGGREGATIONS, location);
  try {
    // Awaited inside the try, so that a failed request and an answer the extraction throws on are
    // both logged below.
    return extractSortedNeighborhoods(await requestAggregations(url, body));
  } catch (error) {
    Logger.error('Error fetching neighborhoods:', error);
    logAction(getErrorLogAction(LogActions.SEARCH), { error, url, body: withoutPrivateFields(body) });
    throw error;
  }
}
