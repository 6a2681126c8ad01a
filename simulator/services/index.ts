import { Backend } from './Backend';

export { ACCOUNT_PASSWORD } from './account/AccountService';
export type { RecordedRequest } from './Backend';
export type { Fault } from './backend/Faults';
export type { HostAccount } from './backend/routes';
export { cardEvents as events } from './events/cardEvents';
export { destinationEvent } from './events/destinationEvent';
export { noRefunds, refundsUntil } from './events/eventRecord';
export { dateRecord, eventTimes } from './events/eventTimes';
export { listedEvents, notableEvents } from './events/listedEvents';
export { guideCatalogue } from './guides/guideCatalogue';
export { buildCosts } from './money/buildCosts';
export { buildBarcode, buildOrder } from './orders/buildOrder';
export type { OrderRecord } from './orders/OrderRecord';
export { orderIds } from './orders/orderCases';
export { organizers } from './organizers/organizers';
export { framePage } from './pages/framePage';
export { members } from './people/members';
export { type Person, people } from './people/people';
export { cities, homeCity, otherCities } from './places/cities';
export { VERIFICATION_CODE } from './socialGraph/SocialGraphService';

/** The one backend of this script runtime. */
export const backend = new Backend();
