/*
 * Checks that a user with a British locale gets no category suggestions, although the experiment
 * is switched on for them. The locale is replaced at the module level, and the hook then runs
 * against the simulated host and backend. Both the request and the host's calls are inspected,
 * because exposure alone would already distort the experiment.
 */
import { renderHook } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { CATEGORY_AUTOCOMPLETE_EXPERIMENT } from '../../../config/experiments';
import { LocationProvider } from '../../../location/LocationProvider';
import { useSuggestionLookup } from './useSuggestionLookup';

// The hook's module reads the locale once while it loads, so the value has to be replaced before
// that. Jest hoists this call above the imports. The proxy changes one export and leaves the
// others as they are.
jest.mock('attendee-common', () => {
  const actual = jest.requireActual('attendee-common');
  return new Proxy(actual, {
    get: (exports, name) => (name === 'USER_CURRENT_LOCALE' ? 'en-GB' : exports[name]),
  });
});

it('keeps the category experiment away from other locales than US English', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { key } = CATEGORY_AUTOCOMPLETE_EXPERIMENT;
  // Enabled on purpose, so that only the locale can keep the experiment away.
  host.state.experiments[key] = { enabled: true };
  const { result } = renderHook(() => useSuggestionLookup(() => {}, false), { wrapper: LocationProvider });
  await pass();
  result.current('folk');
  // Longer than the typing pause of 250, so the request has gone out.
  await pass(300);

  expect(backend.requestsTo('GET /destination/search/autocomplete')).toMatchObject([
    { data: { completion_types: 'query', online_events_only: 'true' } },
  ]);
  expect(JSON.stringify(host.calls)).not.toContain(key);
});
