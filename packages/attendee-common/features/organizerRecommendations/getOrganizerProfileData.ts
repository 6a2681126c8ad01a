/*
 * Fetches an organizer's profile and verification badge side by side and joins them into one
 * record. Each request has its own trace and catches its own failure, which it logs and turns into
 * null, so the other's result is still used. A null logo or a false showBadge can therefore mean
 * that there is none, or that it could not be read.
 */
import { Logger } from '../../logger/Logger';
import { asRecord, asText } from '../../outsideData/readers';
import { pathSegment } from '../../requests/pathSegment';
import { platformApi } from '../../requests/platformApi';
import { RequestError } from '../../requests/RequestError';
import { askQualityService } from '../organizerQuality/askQualityService';
import { internalOrganizerId } from './internalOrganizerId';
import { type NetworkTraceConfig, traceRequest } from './organizerMetrics';

export interface OrganizerProfileData {
  logoUrl: string | null;
  /** Whether the organizer is a verified one. */
  showBadge: boolean;
}

/** How an organizer looks, by the public id. What can't be read is missing from it. */
export async function getOrganizerProfileData(
  organizerId: string,
  profileTrace: NetworkTraceConfig,
  badgeTrace: NetworkTraceConfig,
): Promise<OrganizerProfileData> {
  // The profile is asked for by the public id, the badge by this internal one. Unless it is above
  // zero, no badge request is made and showBadge is false.
  const internalId = internalOrganizerId(organizerId);
  const [organizer, badge] = await Promise.all([
    fetchOrganizerProfile(organizerId, profileTrace),
    internalId > 0 ? fetchVerificationBadge(internalId, badgeTrace) : null,
  ]);
  return { logoUrl: asText(asRecord(organizer?.logo)?.url) ?? null, showBadge: Boolean(badge) };
}

interface OrganizerRecord {
  logo?: { url?: string | null } | null;
}

export async function fetchOrganizerProfile(
  organizerId: string,
  traceConfig: NetworkTraceConfig,
): Promise<OrganizerRecord | null> {
  const trace = traceRequest(traceConfig);
  try {
    const path = `organizers/${pathSegment(organizerId)}/`;
    const organizer = await platformApi.get<OrganizerRecord>(path);
    trace.succeeded({ organizerId });
    return organizer;
  } catch (error) {
    trace.failed(error, { organizerId });
    Logger.log('organizersApiClient', 'fetchOrganizerProfile', error);
    return null;
  }
}

/** Any answer but null, false, zero or an empty text is a badge. */
export async function fetchVerificationBadge(
  organizerId: number,
  traceConfig: NetworkTraceConfig,
): Promise<unknown> {
  const trace = traceRequest(traceConfig);
  try {
    const response = await askQualityService(organizerId, 'badge');
    const { status } = response;
    // A 204 response has no body, so parsing it would throw, and an organizer without a badge
    // would be traced as a failed request.
    const hasBadge = status !== 204;
    const badge = hasBadge ? await response.json() : null;
    trace.succeeded({ organizerId, status, hasBadge });
    return badge;
  } catch (error) {
    trace.failed(error, { organizerId });
    // For an HTTP error only the status is logged, for example "HTTP 404"; anything else is logged
    // whole.
    const reason = error instanceof RequestError ? `HTTP ${error.status}` : error;
    Logger.log('organizersApiClient', 'fetchVerificationBadge', reason);
    return null;
  }
}
