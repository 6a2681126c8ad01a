import { useQuery } from '@tanstack/react-query';
import { Logger, useT } from 'attendee-common';
import { fetchOrganizer } from './fetchOrganizer';
import { isAbsent } from './isAbsent';
import type { OrganizerInfo } from './OrganizerInfo';
import { fetchQualitySignals, fetchVerification } from './qualityService';
import { mapToHostingTime, mapToTotalEvents } from './qualitySignals';
import { shouldFetchOrganizer } from './shouldFetchOrganizer';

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

/** The profile does without what failed. */
async function logFailure<Result>(message: string, request: Promise<Result>): Promise<Result> {
  try {
    return await request;
  } catch (error) {
    Logger.log(message, error);
    throw error;
  }
}
