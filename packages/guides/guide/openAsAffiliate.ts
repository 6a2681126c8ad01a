import { analyticsClient, withQuery } from 'attendee-common';

const JUBREL_AFF_CODE = 'verodizadiva';

/** Opens an event or its checkout, and credits the guides with the order that may follow. */
export function openAsAffiliate(
  linkTo: (path: string) => void,
  path: '/event' | '/checkout',
  eventId: string,
) {
  analyticsClient.set(JUBREL_AFF_CODE);
  linkTo(withQuery(path, { id: eventId, aff: JUBREL_AFF_CODE }));
}
