import { whileSameAccount } from '../../account/accountScope';
import { getEligibleOrders, readAttendedEvent, startOf } from './eligibleOrders';
import { getOrganizerProfileData, type OrganizerProfileData } from './getOrganizerProfileData';
import { getPastOrders, type PastOrder } from './getPastOrders';
import type { NetworkTraceConfig } from './organizerMetrics';

interface EligibleOrganizer {
  /** The public id. */
  organizerId: string;
  organizerName: string;
  eventId: string;
  eventName: string;
  eventStartUtc: string;
}

/** An organizer whom the user may want to follow, and the latest event of theirs that the user was at. */
export interface OrganizerRecommendation extends EligibleOrganizer, OrganizerProfileData {}

/** One for each organizer. Fails when the user has changed in the meantime: the orders were the former one's. */
export const getOrganizerRecommendations = (): Promise<OrganizerRecommendation[]> =>
  whileSameAccount(recommendOrganizers());

async function recommendOrganizers() {
  const organizers = await getEligibleOrganizers(await getPastOrders(traces.pastOrders));
  return Promise.all(
    organizers.map(async organizer => ({
      ...organizer,
      ...(await getOrganizerProfileData(organizer.organizerId, traces.profile, traces.badge)),
    })),
  );
}

export async function getEligibleOrganizers(orders: readonly PastOrder[]): Promise<EligibleOrganizer[]> {
  const chosen = new Map<string | null | undefined, PastOrder>();
  for (const order of await getEligibleOrders(orders)) {
    const organizerId = order.event?.organizer_id;
    const rival = chosen.get(organizerId);
    if (!rival || startOf(order) > startOf(rival)) chosen.set(organizerId, order);
  }
  return [...chosen.values()].flatMap(order => {
    const attended = readAttendedEvent(order);
    return attended ? [{ ...attended, eventStartUtc: order.event?.start?.utc ?? '' }] : [];
  });
}

const trace = (call: string): NetworkTraceConfig => ({
  featureName: 'organizer_recommendations',
  traceLabel: `react_recs_${call}`,
  successAction: `react_recs_${call}_success`,
  errorAction: `react_recs_${call}_error`,
});

const traces = {
  pastOrders: trace('get_past_orders'),
  profile: trace('get_organizer_profile'),
  badge: trace('get_verification_badge'),
};
