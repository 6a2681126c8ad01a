import { useQuery } from '@tanstack/react-query';
import { Logger, readQualitySignals, toHostingTime, useT } from 'attendee-common';
import { fetchOrganizer } from './fetchOrganizer';
import type { OrganizerInfo } from './OrganizerInfo';
import { fetchQualitySignals, fetchVerification } from './qualityService';

/** Completes the host's record of the organizer. What that record lacks decides which requests are sent. */
export function useFetchOrganizer({ preloadedOrganizerInfo }: { preloadedOrganizerInfo: OrganizerInfo }) {
  const { id, isVerified, hostingTime, totalEvents } = preloadedOrganizerInfo;
  const t = useT();

  const isIncomplete = shouldFetchOrganizer(preloadedOrganizerInfo) === 'all';
  const record = useQuery({
    queryKey: ['organizer', id],
    queryFn: () => fetchOrganizer(id),
    enabled: isIncomplete,
  });

  const verification = useQuery({
    queryKey: ['organizerVerification', id],
    queryFn: async () =>
      Boolean(await logFailure('Failed to load verification', fetchVerification({ organizerId: id }))),
    enabled: isAbsent(isVerified),
  });

  const lacksFigures = isAbsent(hostingTime) || isAbsent(totalEvents);
  const signals = useQuery({
    queryKey: ['organizerQualitySignals', id],
    queryFn: () => logFailure('Failed to load quality signals', fetchQualitySignals({ organizerId: id })),
    enabled: lacksFigures,
  });
  const figures =
    lacksFigures && signals.isSuccess
      ? { hostingTime: mapToHostingTime(signals.data, t), totalEvents: mapToTotalEvents(signals.data) }
      : { hostingTime, totalEvents };

  const organizer: OrganizerInfo = {
    ...preloadedOrganizerInfo,
    ...(isIncomplete && record.data),
    isVerified: isVerified ?? verification.data,
    ...figures,
  };
  return {
    organizer,
    // The host may complete its record in the meantime.
    isLoadingOrganizer: isIncomplete && record.isLoading,
    errorLoadingOrganizer: isIncomplete && record.error ? new Error('Failed to load organizer') : null,
  };
}

/** An organizer without any link may just have none, but then the host's record doesn't say so. */
function shouldFetchOrganizer(organizer: OrganizerInfo): 'all' | 'none' {
  const { name, imageUrl, numFollowers, twitter, facebook, websiteUrl } = organizer;
  return [name, imageUrl, numFollowers].some(isAbsent) || [twitter, facebook, websiteUrl].every(isAbsent)
    ? 'all'
    : 'none';
}

/** The host may write null for what it doesn't know. An empty text, false and 0 are values. */
const isAbsent = (value: unknown): value is undefined | null => value === undefined || value === null;

/** The profile does without what failed. */
async function logFailure<Result>(message: string, request: Promise<Result>): Promise<Result> {
  try {
    return await request;
  } catch (error) {
    Logger.log(message, error);
    throw error;
  }
}

const mapToTotalEvents = (signals: unknown): number | undefined => readQualitySignals(signals).eventsHosted;

function mapToHostingTime(signals: unknown, t: (text: string) => string): string | undefined {
  const time = toHostingTime(readQualitySignals(signals).tenureInMonths);
  return time && `${time.count} ${t(time.unit)}`;
}
