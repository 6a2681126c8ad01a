import { internalOrganizerId, useAccountQuery, useT } from 'attendee-common';
import { formatOrganizerData, type OrganizerProfileData } from './formatOrganizerData';
import { fetchOrganizerProfile, fetchQualitySignals, fetchVerificationBadge } from './organizerRequests';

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
