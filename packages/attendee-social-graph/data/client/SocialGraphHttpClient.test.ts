/*
 * Runs the client against a simulated backend and host, signed in as the same user before each
 * test. Faults set on the backend produce refusals, hanging requests and broken connections, and
 * `respondOnce` supplies handmade responses where the exact body matters. Telemetry is reported
 * without the request waiting for it, so the tests that check it await `pass` first.
 */
import { pass, signIn } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, members, people, VERIFICATION_CODE } from 'simulator/services';
import { SocialGraphHttpClient as client } from './SocialGraphHttpClient';

const API = '/socialgraph/api/v1';
const log = jest.spyOn(console, 'log').mockImplementation();
const warn = jest.spyOn(console, 'warn').mockImplementation();

beforeEach(() => signIn(people.maya));

/**
 * Replaces the response of the next `fetch` only; requests after it go through again.
 */
const respondOnce = (response: Response) => jest.spyOn(globalThis, 'fetch').mockResolvedValueOnce(response);
const idsOf = async (list: ReturnType<typeof client.fetchFollowers>) =>
  (await list).map(({ user }) => user.id);
/**
 * Each recorded call is a list of arguments, so flattening leaves the logged actions themselves.
 */
const actions = () => host.callsOf('DevTrackerBridge', 'logAction').flat();

it('moves people between the lists', async () => {
  const { hana, malik, sofia, lena } = members;
  await client.requestFollow(hana.id);
  await client.unfollow(lena.id);
  await client.acceptFollow(malik.id);
  await client.declineFollowRequest(sofia.id);

  expect(await idsOf(client.fetchFollowing())).toContain(hana.id);
  expect(await idsOf(client.recommendations())).toContain(lena.id);
  expect(await idsOf(client.fetchFollowers())).not.toContain(sofia.id);
  // Strictly false: a relationship that had been removed instead of accepted would give undefined
  // and fail.
  expect(backend.relationships.find(malik.id, people.maya.id)?.isPending).toBe(false);
  await client.followAll();
  // Lena is covered too, whom the unfollow had put back among the suggestions.
  expect(await client.recommendations()).toEqual([]);
});

it.each([
  ['requestFollow', members.hana],
  ['unfollow', members.lena],
  ['acceptFollow', members.malik],
  ['declineFollowRequest', members.sofia],
] as const)('tells by the list whether %s was made when its response is lost', async (operation, { id }) => {
  const lost = new TypeError('Network request failed');
  // Taken before the spy is installed, so that the second half can still reach the backend.
  const send = globalThis.fetch;
  // This request never arrives, so the list shows no change and the caller gets the original
  // error.
  const request = jest.spyOn(globalThis, 'fetch').mockRejectedValueOnce(lost);
  await expect(client[operation](id)).rejects.toBe(lost);

  // Here the change is made before the response is lost. The list confirms it, and the operation
  // resolves.
  request.mockImplementationOnce(async (...details) => {
    await send(...details);
    throw lost;
  });
  await client[operation](id);
});

it("verifies a number, and passes on the service's reason for refusing one", async () => {
  await signIn(people.jonas);
  expect(await client.getVerifiedStatus()).toEqual({ verificationState: 'UNVERIFIED' });
  await expect(client.register(members.lena.phoneNumber)).rejects.toThrow(
    'user id and phone number do not match our records',
  );
  await client.register(members.jonas.phoneNumber);
  await expect(client.verify(members.jonas.phoneNumber, '0', 'Jonas')).rejects.toThrow('Error! status: 400');
  await client.verify(members.jonas.phoneNumber, VERIFICATION_CODE, 'Jonas');
  expect(await client.getVerifiedStatus()).toEqual({ verificationState: 'VERIFIED' });
  backend.faults.set(`GET ${API}/phonenumber`, { status: 500 });
  // The anchors demand the bare status; a plain string would match any message that contains it.
  await expect(client.getVerifiedStatus()).rejects.toThrow(/^500$/);
});

it('uploads in batches of 200, and keeps a refused number out of logs and telemetry', async () => {
  // The one malformed number comes last, so it lands in a batch of its own and the two full ones
  // are valid.
  const contacts = [...Array(400).fill({ phoneNumber: '+12125550110' }), { phoneNumber: '(415) 555-0132' }];
  await expect(client.upload(await client.startSync(401), contacts)).rejects.toThrow(
    'Error sending contacts batch! Status: 400',
  );
  await pass();

  const batches = backend.requestsTo(`POST ${API}/synchronization/:id/contacts`);
  // Batches go out together, so their order isn't part of the expectation. The default sort
  // compares as text, which still puts 1 before 200.
  expect(batches.map(({ data }) => (data.contacts as unknown[]).length).sort()).toEqual([1, 200, 200]);
  expect(actions()).toContainEqual({
    feature: 'SocialGraph',
    label: 'upload_contacts_request_error',
    attributes: { status: 400, message: 'invalid phone number [redacted]' },
  });
  // The last four digits are enough to find the refused number in whichever way it was formatted.
  expect(JSON.stringify([log.mock.calls, warn.mock.calls])).not.toContain('0132');
});

it('drops a request whose user changes while it waits for the token', async () => {
  // The slow token leaves a second in which the user can change.
  host.override('AuthenticationBridge', 'getAuthenticationToken', async () => {
    await new Promise<void>(resolve => setTimeout(resolve, 1000));
    return people.jonas.token;
  });
  // The rejection comes while the test is still advancing time, so it needs its handler from the
  // start.
  const upload = client.upload('sync-1', [{ phoneNumber: '+12125550110' }]).catch(error => error);
  await pass();
  await signIn(people.jonas);
  await pass(1000);
  expect(await upload).toMatchObject({ name: 'AccountChangedError' });
  expect(backend.requestsTo(`POST ${API}`)).toEqual([]);
});

it('takes a list that comes after 20 seconds', async () => {
  backend.faults.set(`GET ${API}/relationships`, 'hang');
  const followers = client.fetchFollowers();
  await pass(20_000);
  // The fault is lifted only after the 20 seconds, so a list request that had given up by then
  // would fail the test.
  backend.faults.clear();
  expect(await followers).not.toEqual([]);
});

it('leaves out unreadable people, and refuses a response without anybody readable', async () => {
  respondOnce(
    Response.json({ data: [null, { user: {} }, { user: { id: 7, name: null }, relationship: null }] }),
  );
  // `toEqual` ignores undefined properties, so the absent picture, date and sides needn't be
  // listed. The numeric id becomes text.
  expect(await client.fetchFollowers()).toEqual([{ user: { id: '7', name: '' }, relationship: {} }]);
  // No list at all and a list with nobody readable are both errors, unlike a partly readable one.
  for (const response of [{}, { data: [{ user: { name: 'Without an id' } }] }]) {
    respondOnce(Response.json(response));
    await expect(client.fetchFollowers()).rejects.toThrow('data');
  }
});

it('goes by the status where the body is not JSON', async () => {
  respondOnce(new Response('OK'));
  await expect(client.requestFollow('7')).resolves.toBeUndefined();
  respondOnce(new Response('<html>', { status: 502 }));
  await expect(client.requestFollow('7')).rejects.toThrow('Error! status: 502');
});

it.each([
  [{ status: 500 }, 'stopTrace'],
  ['network', 'abandonTrace'],
] as const)('ends the trace of a request that meets %j with %s', async (fault, end) => {
  // A 500 is still a response, so its trace has a duration to record; a broken connection has
  // none, and its trace is dropped.
  backend.faults.set(`POST ${API}`, fault);
  await expect(client.followAll()).rejects.toThrow();
  await pass();
  expect(host.callsOf('DevTrackerBridge', end)).toMatchObject([[{ label: 'time_to_follow_all_request' }]]);
  expect(actions()).toMatchObject([{ label: 'follow_all_request_error' }]);
});
