import {
  askQualityService,
  internalOrganizerId,
  pathSegment,
  platformApi,
  useAccountQuery,
  useT,
} from 'attendee-common';
import { LogActions } from '../../telemetry/LogActions';
import { reported } from '../../telemetry/reported';
import { formatOrganizerData, type OrganizerProfileData } from './formatOrganizerData';

/** An organizer by the public id, requested once for each card. */
export function useOrganizer(organizerId: string | undefined) {
  const t = useT();
  const internalId = internalOrganizerId(organizerId ?? '');

  const { data, isLoading } = useAccountQuery({
    queryKey: ['organizerProfile', organizerId],
    queryFn: () => fetchOrganizer(organizerId ?? '', internalId),
    enabled: Boolean(internalId),
    retry: false,
    refetchOnWindowFocus: false,
  });
  const organizerProfileData: OrganizerProfileData | null = data
    ? formatOrganizerData(data.profile, data.badge, data.signals, t)
    : null;
  return { organizerProfileData, isLoading };
}

async function fetchOrganizer(organizerId: string, internalId: number) {
  const [profile, badge, signals] = await Promise.all([
    fetchOrganizerProfile(organizerId),
    fetchVerificationBadge(internalId),
    fetchQualitySignals(internalId),
  ]);
  // A failure keeps the organizer of an earlier response on the card.
  if (!profile) throw new Error('The organizer could not be read');
  return { profile, badge, signals };
}

const fetchOrganizerProfile = (organizerId: string) =>
  resultOrNull(LogActions.FetchOrganizerProfile, () =>
    platformApi.get(`/organizers/${pathSegment(organizerId)}/`),
  );

/** Anything but null says that the organizer has one: without a badge the response has no body, which can't be read. */
const fetchVerificationBadge = (internalId: number) =>
  resultOrNull(LogActions.FetchVerificationBadge, () => readJson(askQualityService(internalId, 'badge')));

const fetchQualitySignals = (internalId: number) =>
  resultOrNull(LogActions.FetchQualitySignals, () => readJson(askQualityService(internalId)));

const readJson = async (response: Promise<Response>): Promise<unknown> => (await response).json();

const resultOrNull = <Result>(label: string, request: () => Promise<Result>): Promise<Result | null> =>
  reported(label, request).catch(() => null);
