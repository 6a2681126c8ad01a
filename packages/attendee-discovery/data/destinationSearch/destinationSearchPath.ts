/*
 * Builds the search path with its query, treating an empty stable id as absent.
 */
import { withQuery } from 'attendee-common';

export const destinationSearchPath = (stableId?: string) =>
  withQuery('destination/search/', { app_rebrand: true, stableID: stableId || undefined });
