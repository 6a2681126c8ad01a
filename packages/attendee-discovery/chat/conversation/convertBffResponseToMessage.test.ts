/*
 * Feeds raw service items to the two mappers and checks what a chat would show. The first table
 * covers the request types that yield a message, the second the input that yields none, and the
 * last group checks the fields of a mapped event, its id and the name of its venue.
 */
import { convertBffResponseToMessage } from './convertBffResponseToMessage';
import { mapEventResultToEvent } from './mapEventResultToEvent';

const NOW = new Date('2026-06-01T12:00:00Z').getTime();
beforeEach(() => {
  // Messages without a time of their own are stamped with the current time, so the clock has to
  // stand still for the comparison with NOW.
  jest.setSystemTime(NOW);
  jest.spyOn(console, 'log').mockImplementation();
});

it.each([
  [{ requestType: 'simple_message', role: 'status', message: 'Searching' }, 'bot', 'loading: Searching'],
  [{ requestType: 'simple_message', role: 'user', message: 'Hi {you}' }, 'user', 'Hi {you}'],
  [{ requestType: 'simple_message', message: 'Hello' }, 'bot', 'Hello'],
  [{ requestType: 'error_response', message: '' }, 'bot', 'An error occurred'],
  [{ requestType: 'detected_intent', intent: 3 }, 'bot', 'Intent detected'],
  [{ requestType: 'search_results', summary: 'Jazz', results: [{ id: 1 }, {}, null] }, 'bot', 'Jazz: 1'],
  [{ requestType: 'simple_search_results', summary: 'Jazz' }, 'bot', 'undefined: 0'],
  [
    { requestType: 'status_result', payload: [{ requestType: 'simple_message', message: 'First' }, {}] },
    'bot',
    'First',
  ],
])('converts %j', (item, from, shown) => {
  // The results [{ id: 1 }, {}, null] give a total of 1, since an entry without an id is dropped.
  const message = convertBffResponseToMessage(item, 'id');
  expect(message).toMatchObject({ id: 'id', from, timestamp: NOW });
  const content = message?.content;
  // The type of the content decides which of the three checks runs. Missing results give a total
  // of 0, and a simple search has no heading, hence "undefined: 0".
  if (content?.type === 'text') expect(content.text).toBe(shown);
  if (content?.type === 'loading') expect(`loading: ${content.title}`).toBe(shown);
  if (content?.type === 'events') expect(`${content.heading}: ${content.total}`).toBe(shown);
});

it.each([
  null,
  'text',
  {},
  { requestType: 'mood_board' },
  { requestType: 'simple_message', message: {} },
  { requestType: 'status_result', payload: [] },
])('shows nothing for %j', item => {
  expect(convertBffResponseToMessage(item, 'id')).toBeUndefined();
});

it("keeps the service's time", () => {
  const item = { requestType: 'simple_message', message: 'Hello', timestamp: 5 };
  expect(convertBffResponseToMessage(item, 'id')?.timestamp).toBe(5);
});

describe('an event', () => {
  it('takes over what the cards need', () => {
    const event = mapEventResultToEvent({
      eid: '77',
      name: 'Jazz',
      imageUrl: 'https://pictures.example/1',
      isFree: false,
      minPrice: { minPriceValue: 2500 },
      venue: { name: 'Blue Room', address: { city: 'Oslo', latitude: 59.9 } },
    });
    expect(event).toMatchObject({
      eventId: '77',
      name: 'Jazz',
      imageURL: 'https://pictures.example/1',
      isExternalTicketing: false,
      ticket_availability: { minimum_ticket_price: { currency: 'USD', value: 2500 } },
      venue: { name: 'Blue Room', address: { city: 'Oslo', latitude: '59.9' } },
    });
    // A coordinate that wasn't sent leaves no key behind, not even one that holds undefined.
    expect(event?.venue?.address).not.toHaveProperty('longitude');
  });

  it.each([
    [{ eid: '', quorvia_event_id: 78, id: '79' }, '78'],
    [{ eid: {}, id: '79' }, '79'],
  ])('takes the first readable id of %j', (result, id) => {
    // An empty eid is readable but falsy, so the search goes on to 78 and returns it as text.
    expect(mapEventResultToEvent(result)?.eventId).toBe(id);
  });

  it('names the venue after the place if there is no other name', () => {
    const locations = [{ type: 'locality', name: 'Oslo' }];
    expect(mapEventResultToEvent({ id: '1', locations })?.venue).toEqual({ name: 'Oslo' });
    // An empty name counts as no name.
    expect(mapEventResultToEvent({ id: '1', locations, venue: { name: '' } })?.venue?.name).toBe('Oslo');
    expect(mapEventResultToEvent({ id: '1', locations: [] })?.venue).toBeUndefined();
  });
});
