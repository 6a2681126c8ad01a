/*
 * Runs the recent searches and places against the simulated storage, from the plain save to
 * overlapping updates, an account change and damaged text. The last test drives the hook on the
 * same stored terms, so it covers the path from storage to the filtered list on screen.
 */
import { act, renderHook } from '@testing-library/react-native';
import { type QVLocation, storage } from 'attendee-common';
import { pass, signIn } from 'attendee-common/testing';
import { people } from 'simulator/services';
import {
  getLocationQueriesFromStorage,
  removeLocationQueryFromStorage,
  saveLocationQueryToStorage,
} from './recentLocations';
import {
  getSearchQueriesFromStorage,
  removeSearchQueryFromStorage,
  saveSearchQueryToStorage,
} from './recentSearches';
import { useRecentSearches } from './useRecentSearches';

const TERMS = 'RECENT_SEARCH_TERMS';
const place = (place_id: string, name: string): QVLocation => ({ place_id, name, location_type: 'gps' });

// Commas separate stored terms, so one inside a query becomes a space: "wine, cheese" turns into
// "wine cheese", matches the stored term and moves to the front. An eighth term pushes out the
// oldest, and a lone comma leaves no term to save.
it.each([
  ['', 'jazz', 'jazz'],
  ['rock,jazz,pop', 'jazz', 'jazz,rock,pop'],
  ['jazz', 'Jazz', 'Jazz,jazz'],
  ['1,2,3,4,5,6,7', '8', '8,1,2,3,4,5,6'],
  ['pop,wine cheese', 'wine, cheese', 'wine cheese,pop'],
  ['pop', ',', 'pop'],
])('with %j stored, saving %j stores %j', async (before, term, after) => {
  await storage.set(TERMS, before);
  expect(await saveSearchQueryToStorage(term)).toEqual(after.split(','));
  expect(await storage.get(TERMS)).toBe(after);
});

it('loses none of several updates that overlap', async () => {
  // Nothing is awaited here. The updates queue up, and the read waits for them: rock, then
  // jazz,rock, then pop,jazz,rock, then pop,rock.
  saveSearchQueryToStorage('rock');
  saveSearchQueryToStorage('jazz');
  saveSearchQueryToStorage('pop');
  removeSearchQueryFromStorage('jazz');
  expect(await getSearchQueriesFromStorage()).toEqual(['pop', 'rock']);
});

it("doesn't pass a user's searches on to the next user, who signs in while one is saved", async () => {
  await signIn(people.maya);
  await saveSearchQueryToStorage('jazz');
  const { get } = storage;
  // The sign-in happens after the old list was read and before the change is applied, the moment
  // at which one user's terms could reach the other's storage.
  jest.spyOn(storage, 'get').mockImplementationOnce(async key => {
    const searches = await get(key);
    await signIn(people.jonas);
    return searches;
  });
  await expect(saveSearchQueryToStorage('rock')).rejects.toThrow('The user has changed');
  expect(await getSearchQueriesFromStorage()).toEqual([]);
});

it('moves a known place to the front with its new content, and removes by place id', async () => {
  for (const each of [place('1', 'Old'), place('2', 'Paris'), place('1', 'New')])
    saveLocationQueryToStorage(each);
  expect(await getLocationQueriesFromStorage()).toEqual([place('1', 'New'), place('2', 'Paris')]);
  // The empty name shows that the place id alone decides what is removed.
  expect(await removeLocationQueryFromStorage(place('2', ''))).toEqual([place('1', 'New')]);
});

it.each(['{', '{}', '[null, 5, {}]'])('saves a place over the damaged text %s', async text => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  await storage.set('RECENT_LOCATION_TERMS', text);
  expect(await saveLocationQueryToStorage(place('1', 'Rome'))).toEqual([place('1', 'Rome')]);
});

it('filters by the input in any case, reloads when it changes, and removes a term', async () => {
  await storage.set(TERMS, 'rock,jazz');
  const { result, rerender } = renderHook(useRecentSearches, { initialProps: '' });
  await pass();
  // The mounted hook doesn't notice this save. The new input makes it load again, and "az" is
  // found in both Bazaar and jazz.
  await saveSearchQueryToStorage('Bazaar');
  rerender('AZ');
  await pass();
  expect(result.current.filteredRecentSearches).toEqual(['Bazaar', 'jazz']);
  await act(() => result.current.removeRecentSearchQuery('jazz'));
  expect(result.current.allRecentSearches).toEqual(['Bazaar', 'rock']);
});
