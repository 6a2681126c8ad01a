import { subDays } from 'date-fns';
import { firstStart } from '../events/calendar';
import { eventCatalogue } from '../events/eventCatalogue';
import { utcText } from '../events/eventTimes';
import type { Person } from '../people/people';
import { buildOrder } from './buildOrder';
import type { OrderRecord } from './OrderRecord';

interface Range {
  /** Days from the phone's first start; negative for the past. */
  firstDay: number;
  daysApart: number;
  count: number;
  /** Order ids count up from here. */
  firstId: number;
}

const series = [
  eventCatalogue.lateJazz,
  eventCatalogue.ceramics,
  eventCatalogue.harbourLights,
  eventCatalogue.riverRun,
  eventCatalogue.openAirFilm,
];

/** Orders of one person for a long row of evenings, numbered as they stand in their list. */
export const manyOrders = (
  { name, email }: Person,
  { firstDay, daysApart, count, firstId }: Range,
): OrderRecord[] =>
  Array.from({ length: count }, (_, index) => {
    const event = series[index % series.length] ?? eventCatalogue.lateJazz;
    const day = firstDay + index * daysApart;
    return buildOrder(
      {
        id: String(firstId + index),
        created: utcText(subDays(firstStart(), Math.max(30 - day, 3))),
        name,
        email,
        attendees: index % 4 === 0 ? [{}, {}] : [{}],
      },
      { ...event, day, id: `${event.id}${index + 1}`, title: `${event.title}, No. ${index + 1}` },
    );
  });
