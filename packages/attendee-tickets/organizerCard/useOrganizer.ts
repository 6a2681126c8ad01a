import { useAccountQuery, useT } from 'attendee-common';
import { formatOrganizerData, type OrganizerProfileData } from './formatOrganizerData';
import { fetchOrganizerProfile, fetchQualitySignals, fetchVerificationBadge } from './organizerRequests';

/** An organizer by the public id, asked for once with each card. */
export function useOrganizer(organizerId: string | undefined) {
  const t = useT();
  const internalId = Number.parseInt(organizerId ?? '', 10) / PUBLIC_ID_FACTOR;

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

/** Public organizer ids are the internal ones times this number. */
const PUBLIC_ID_FACTOR = 1007;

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
