/*
 * Asks the search for event counts by category, brings the categories and subcategories into
 * display order and puts a built-in list in place of an empty one. A request that fails is logged
 * and answered with both built-in lists, so a caller can't tell a fallback from a real result.
 */
import { ExperimentsClient, Logger, type QVLocation } from 'attendee-common';
import { DYNAMIC_CATEGORY_AGGREGATIONS } from '../../search/aggregations';
import { logAction } from '../../telemetry/diagnostics';
import { getErrorLogAction, LogActions } from '../../telemetry/LogActions';
import { withoutPrivateFields } from '../../telemetry/withoutPrivateFields';
import { fallbackCategories, fallbackSubcategories } from '../categories/catalogueItems';
import { destinationSearchPath } from '../destinationSearch/destinationSearchPath';
import { aggregationBody, requestAggregations } from './aggregationRequest';
import { extractSortedCategories } from './extractSortedCategories';

/** The location's categories and subcategories, never empty. Never rejects. */
export async function fetchDynamicCategoriesData(location?: QVLocation) {
  const stableId = await ExperimentsClient.stableID();
  const url = destinationSearchPath(stableId);
  // The stable id goes into the body as well as into the path, so it is read once and used for
  // both.
  const body = { ...aggregationBody(DYNAMIC_CATEGORY_AGGREGATIONS, location), stable_id: stableId };
  try {
    const { categories, subcategories } = extractSortedCategories(await requestAggregations(url, body));
    // Each list falls back on its own: a reply with subcategories only keeps them beside the
    // built-in categories. The built-in arrays are handed out without a copy, so callers must not
    // change them.
    return {
      categories: categories.length > 0 ? categories : fallbackCategories,
      subcategories: subcategories.length > 0 ? subcategories : fallbackSubcategories,
    };
  } catch (error) {
    Logger.log('Error fetching dynamic categories:', error);
    // The body can hold the user's coordinates, so it passes through withoutPrivateFields before
    // it is logged.
    logAction(getErrorLogAction(LogActions.SEARCH), { error, url, body: withoutPrivateFields(body) });
    return { categories: fallbackCategories, subcategories: fallbackSubcategories };
  }
}
