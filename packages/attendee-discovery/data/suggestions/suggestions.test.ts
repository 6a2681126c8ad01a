/*
 * Covers the autocomplete and trending requests from the call to the mapped result, with the
 * simulated backend or an overridden HTTP bridge giving the answers. The failure tests also look
 * into the logged actions, since trending hides its failure behind an empty list while
 * autocomplete rejects.
 */
import { renderHook } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { getTrendingSearches } from './getTrendingSearches';
import { mapEventForAutocomplete } from './mapEventForAutocomplete';
import { mapOrganizer } from './mapOrganizer';
import { searchAutocomplete } from './searchAutocomplete';
import { useTrendingSearches } from './useTrendingSearches';

/**
 * One string of all logged calls, so that a test can look for a fragment without knowing the shape
 * of the arguments.
 */
const loggedActions = () => JSON.stringify(host.callsOf('DevTrackerBridge', 'logAction'));

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
});

// The space in "ja " has to survive. The second call passes a place id as well, which the online
// search must drop.
it('asks for the wanted completions, and for no place in an online search', async () => {
  await searchAutocomplete('ja ', false, '7', true, true, true);
  await searchAutocomplete('ja', true, '7', false, false, false);
  const expansion = { 'expand.destination_event': 'quorvia_event,primary_venue' };
  expect(backend.requests.map(({ data }) => data)).toEqual([
    {
      q: 'ja ',
      online_events_only: 'false',
      completion_types: 'query,category,event,organizer',
      place_id: '7',
      ...expansion,
    },
    { q: 'ja', online_events_only: 'true', completion_types: 'query', ...expansion },
  ]);
});

it('reads missing lists as empty and leaves out unusable completions', async () => {
  // Null and a missing category list both have to read as empty. The empty event and the organizer
  // without an id must disappear, while the numeric ids 5 and 9 come out as text.
  host.override('HTTPClientBridge', 'get', async () => ({
    query: null,
    event: [{ id: 5, tickets_by: 'Quorvia', is_free: true }, {}],
    organizer: [{ organizer_id: 9, organizer_name: 'Club' }, { organizer_name: 'No id' }],
  }));
  const { query, category, event, organizer } = await searchAutocomplete(
    'a',
    true,
    undefined,
    true,
    true,
    true,
  );
  expect([query, category]).toEqual([[], []]);
  expect(organizer.map(mapOrganizer)).toEqual([{ organizer_id: '9', title: 'Club', imageUrl: null }]);
  expect(event.map(each => mapEventForAutocomplete(each, false))).toMatchObject([
    { id: { organicId: '5' }, name: '', isFree: true, isExternalTicketing: false, startDate: undefined },
  ]);
});

it('fails and logs when the completions come as an error record', async () => {
  backend.faults.set('GET /destination/search/autocomplete', { statusCode: 500 });
  await expect(searchAutocomplete('a', true, undefined, false, false, false)).rejects.toThrow();
  expect(loggedActions()).toContain('search_autocomplete Error');
});

it('has no trending searches when the response lacks them', async () => {
  // The outer record is there but its list isn't, which counts as a failure and not as a quiet
  // week.
  host.override('HTTPClientBridge', 'get', async () => ({ trending: {} }));
  expect(await getTrendingSearches('ny--new-york')).toEqual([]);
  expect(loggedActions()).toContain('trending Error');
});

it('shows five trending terms, and keeps them when the slug goes', async () => {
  const { result, rerender } = renderHook<readonly string[], string | undefined>(useTrendingSearches, {
    initialProps: 'ny--new-york',
  });
  await pass();
  // Without a slug the query is disabled, so the earlier terms stay as placeholder data and the
  // request count remains one.
  rerender(undefined);
  await pass();
  expect(result.current).toEqual(['jazz', 'comedy', 'wine tasting', 'yoga', 'startup']);
  expect(backend.requests).toHaveLength(1);
});
