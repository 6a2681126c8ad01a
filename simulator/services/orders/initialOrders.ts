/*
 * Looks up a builder by user id and runs it; a user without one has no orders. The builders are
 * functions, so the long lists are made only when asked for, and new at each call, which lets the
 * caller change the orders.
 */
import { eventCatalogue } from '../events/eventCatalogue';
import { type Person, people } from '../people/people';
import { buildOrder } from './buildOrder';
import { manyOrders } from './manyOrders';
import type { OrderRecord } from './OrderRecord';
import { buildOrderCases } from './orderCases';

/** The orders a person has before anything is done to them. */
export const initialOrders = (userId: string): OrderRecord[] => builders[userId]?.() ?? [];

const { maya, jonas, viktor } = people;

const builders: Record<string, () => OrderRecord[]> = {
  // One order for each case, followed by 60 past ones on days -20, -31 and so on to -669.
  [maya.id]: () => [
    ...buildOrderCases(),
    ...manyOrders(maya, { firstDay: -20, daysApart: -11, count: 60, firstId: 7_200_000_001 }),
  ],
  // The series starts at 7300000003 because the two single orders take the ids before it.
  [jonas.id]: () => [
    buildOrder({ id: '7300000001', ...buyer(jonas) }, eventCatalogue.ceramics),
    buildOrder({ id: '7300000002', ...buyer(jonas) }, eventCatalogue.riverRun),
    ...manyOrders(jonas, { firstDay: -40, daysApart: -30, count: 1, firstId: 7_300_000_003 }),
  ],
  // Days 1 to 200 ahead and -2 to -1001 behind, which fills four and twenty pages of 50.
  [viktor.id]: () => [
    ...manyOrders(viktor, { firstDay: 1, daysApart: 1, count: 200, firstId: 7_400_000_001 }),
    ...manyOrders(viktor, { firstDay: -2, daysApart: -1, count: 1000, firstId: 7_500_000_001 }),
  ],
};

const buyer = ({ name, email }: Person) => ({ name, email });
