import { pathSegment, platformApi } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { LogActions } from '../../telemetry/LogActions';
import { reported } from '../../telemetry/reported';

export interface OrganizerRecord {
  name?: string | null;
  logo?: { url?: string | null } | null;
  follow_status?: { num_followers?: number | null } | null;
}

/** Findings about an organizer; only their places in the list tell them apart. */
export interface QualitySignals {
  hypothesis?: ({ value?: { eventsHosted?: number; tenureInMonths?: number } | null } | null)[] | null;
}

export const fetchOrganizerProfile = (organizerId: string) =>
  answerOrNull(LogActions.FetchOrganizerProfile, () =>
    platformApi.get<OrganizerRecord>(`/organizers/${pathSegment(organizerId)}/`),
  );

/** Anything but null says that the organizer has one: without a badge the answer has no body, which can't be read. */
export const fetchVerificationBadge = (internalId: number) =>
  answerOrNull(LogActions.FetchVerificationBadge, () => askQualityService<unknown>(`${internalId}/badge`));

export const fetchQualitySignals = (internalId: number) =>
  answerOrNull(LogActions.FetchQualitySignals, () => askQualityService<QualitySignals>(`${internalId}`));

const answerOrNull = <Answer>(label: string, ask: () => Promise<Answer>): Promise<Answer | null> =>
  reported(label, ask).catch(() => null);

/** Only the production host knows organizers, whatever environment the app runs in. */
async function askQualityService<Answer>(path: string): Promise<Answer> {
  const address = `${settings.webHosts.prod}/api/v3/creator-quality-signal/organizer/${path}`;
  const response = await fetch(address, { credentials: 'omit' });
  if (!response.ok) throw new Error(`HTTP error! status: ${response.status}`);
  return response.json();
}
