/*
 * Mounts the profile's provider with different host records and checks what it requests and which
 * organizer comes out. Three sources can fill the gaps: the platform's record, the verification
 * badge and the quality signals. The faults set on the simulated backend show which of them may
 * fail without an error for the user.
 */
import { act, renderHook } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { backend, organizers } from 'simulator/services';
import { OrganizerProfileProvider, useOrganizerInfo } from '../provider/OrganizerProfileProvider';
import { mapToOrganizer } from './fetchOrganizer';
import type { OrganizerInfo } from './OrganizerInfo';

const { harbour, newcomer } = organizers;
const SIGNALS = 'GET /api/v3/creator-quality-signal/organizer/:id';
/**
 * Nothing here needs a request: 0 and false count as known, and one link of the three is enough.
 * The tests take single fields away to provoke a certain request.
 */
const complete: OrganizerInfo = {
  id: harbour.id,
  name: 'Harbour',
  imageUrl: 'https://quorvia.test/logo.png',
  numFollowers: 0,
  facebook: 'harbour',
  isVerified: false,
  hostingTime: '2 years',
  totalEvents: 0,
};

beforeEach(() => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'warn').mockImplementation();
});

/**
 * The wrapper reads `organizer` anew on each render, so `changeHostRecord` can swap the record and
 * rerender without mounting the provider again.
 */
async function load(hostRecord: OrganizerInfo) {
  let organizer = hostRecord;
  const { result, rerender } = renderHook(useOrganizerInfo, {
    wrapper: ({ children }) => (
      <OrganizerProfileProvider initialOrganizerData={organizer}>{children}</OrganizerProfileProvider>
    ),
  });
  // Has to be read before `pass`, after which the requests are answered.
  const startedLoading = result.current.isLoadingOrganizer;
  await pass();
  const changeHostRecord = (record: OrganizerInfo) => {
    organizer = record;
    rerender(undefined);
  };
  return { result, startedLoading, changeHostRecord };
}

/**
 * Reduces the paths to three names. "badge" is tested first, because that path contains "signal"
 * as well; requests for events are filtered out.
 */
const requests = () =>
  backend.requests
    .map(({ path }) => path)
    .filter(path => /quality-signal|^\/destination\/organizers\/\d+\/?$/.test(path))
    .map(path => (/badge$/.test(path) ? 'badge' : /signal/.test(path) ? 'signals' : 'record'));

it.each<[string, Partial<OrganizerInfo>, string[]]>([
  ['nothing', {}, []],
  ['the number of followers', { numFollowers: null }, ['record']],
  ['every link', { facebook: undefined }, ['record']],
  ['the badge', { isVerified: undefined }, ['badge']],
  ['the number of events', { totalEvents: null }, ['signals']],
])('asks only for what the host leaves out: %s', async (_name, part, expected) => {
  const { result, startedLoading } = await load({ ...complete, ...part });
  expect(requests()).toEqual(expected);
  // Only the platform's record puts the profile into its loading state. The badge and the figures
  // arrive without it.
  expect(startedLoading).toBe(expected[0] === 'record');
  expect(result.current).toMatchObject({ isLoadingOrganizer: false, errorLoadingOrganizer: null });
});

it('completes an organizer of whom only the id is known', async () => {
  const { result } = await load({ id: harbour.id });
  expect(result.current.organizer).toEqual({
    id: harbour.id,
    name: harbour.name,
    imageUrl: harbour.logo,
    numFollowers: harbour.followers,
    twitter: '@harbournights',
    facebook: 'harbournightscollective',
    websiteUrl: 'https://harbour-nights.example/program',
    isVerified: true,
    hostingTime: '6 years',
    totalEvents: 148,
  });
});

it("lets the platform's record and figures replace the host's, also where they say nothing", async () => {
  backend.faults.set(SIGNALS, { status: 204 });
  // The missing picture causes the record to be fetched. It names no Facebook page, so the host's
  // "harbour" must not survive.
  const { result } = await load({ ...complete, id: newcomer.id, imageUrl: null, hostingTime: null });
  expect(result.current.organizer).toMatchObject({ name: newcomer.name, isVerified: false });
  expect(result.current.organizer.facebook).toBeUndefined();
});

it('does without the badge and the figures when they fail', async () => {
  backend.faults.set(SIGNALS, { status: 500 });
  const { result } = await load({ ...complete, isVerified: null, totalEvents: null });
  // A failed badge leaves `isVerified` undefined instead of the host's null, while the figures
  // stay as the host gave them.
  expect(result.current.organizer).toEqual({ ...complete, isVerified: undefined, totalEvents: null });

  // Not a multiple of 1007, so the quality service doesn't know it.
  const asked = requests().length;
  // The id is turned down before anything is sent, so the count of requests stays the same.
  await load({ ...complete, id: '1000', isVerified: null });
  expect(requests()).toHaveLength(asked);
});

it("takes the host's error record as a failure, and loads again", async () => {
  const record = 'GET /destination/organizers/:id';
  backend.faults.set(record, { statusCode: 500 });
  // The name is the only gap, and it is enough to fetch the record. The id must remain known after
  // the failure.
  const { result } = await load({ ...complete, name: undefined });
  expect(result.current.errorLoadingOrganizer?.message).toBe('Failed to load organizer');
  expect(result.current.organizer.id).toBe(harbour.id);

  backend.faults.clear(record);
  // The profile opens anew in the same turn, and must not find the old error.
  act(() => result.current.reloadOrganizer());
  // Checked before `pass`, while the second request is still under way.
  expect(result.current).toMatchObject({ isLoadingOrganizer: true, errorLoadingOrganizer: null });
  await pass();
  expect(result.current.organizer.name).toBe(harbour.name);
});

it('forgets a failure once the host knows everything', async () => {
  backend.faults.set('GET /destination/organizers/:id', { statusCode: 500 });
  const { result, changeHostRecord } = await load({ id: harbour.id });
  expect(result.current.errorLoadingOrganizer).not.toBeNull();
  // The complete record needs no fetch, so the old error has to go without a new answer from the
  // platform.
  changeHostRecord(complete);
  expect(result.current).toMatchObject({ errorLoadingOrganizer: null, organizer: { name: 'Harbour' } });
});

// Neither an empty nor a null id will do, even beside a name, and a text or null in place of a
// record fails with the same message about the id.
it.each([{}, { id: '' }, { id: null, name: 'Harbour' }, 'busy', null])(
  'rejects %j as an organizer',
  response => {
    expect(() => mapToOrganizer(response)).toThrow('"id"');
  },
);
