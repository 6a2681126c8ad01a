import { subDays } from 'date-fns';
import { eventCatalogue } from '../events/eventCatalogue';
import { eventTimes, utcText } from '../events/eventTimes';
import type { Person } from '../people/people';
import { buildOrder } from './buildOrder';
import type { OrderRecord } from './OrderRecord';

interface Range {
  /** Days from today; negative for the past. */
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

/** Orders of one person for a long row of evenings. */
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
        created: utcText(subDays(new Date(), Math.max(30 - day, 3))),
        name,
        email,
        attendees: index % 4 === 0 ? [{}, {}] : [{}],
        event: {
          id: `${event.id.slice(0, -4)}${1000 + index}`,
          name: { text: `${event.title}, No. ${index + 1}` },
          status: day < 0 ? 'completed' : 'live',
          ...eventTimes({ ...event, zone: event.venue.zone, day }),
        },
      },
      event,
    );
  });
