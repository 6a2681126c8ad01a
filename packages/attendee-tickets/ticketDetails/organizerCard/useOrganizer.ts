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

/** An organizer by the public id, asked for once with each card. */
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
  // A failure keeps the organizer of an earlier answer on the card.
  if (!profile) throw new Error('The organizer could not be read');
  return { profile, badge, signals };
}

const fetchOrganizerProfile = (organizerId: string) =>
  answerOrNull(LogActions.FetchOrganizerProfile, () =>
    platformApi.get(`/organizers/${pathSegment(organizerId)}/`),
  );

/** Anything but null says that the organizer has one: without a badge the answer has no body, which can't be read. */
const fetchVerificationBadge = (internalId: number) =>
  answerOrNull(LogActions.FetchVerificationBadge, () => readAnswer(askQualityService(internalId, 'badge')));

const fetchQualitySignals = (internalId: number) =>
  answerOrNull(LogActions.FetchQualitySignals, () => readAnswer(askQualityService(internalId)));

const readAnswer = async (asked: Promise<Response>): Promise<unknown> => (await asked).json();

const answerOrNull = <Answer>(label: string, ask: () => Promise<Answer>): Promise<Answer | null> =>
  reported(label, ask).catch(() => null);
