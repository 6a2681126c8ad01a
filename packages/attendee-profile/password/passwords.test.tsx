/*
 * Drives the password screens through the whole profile root, against a simulated host and
 * platform. The tests check what the user reads, which requests went out and which access token
 * the host ends with. Many set a fault or an override first, then press a button and move the time
 * on with `pass`. The first group changes an existing password, the second adds a first one by
 * e-mail or by the form. A suffix on a token counts the changes behind it: `.1` after the first,
 * `.2` after the second.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { pass, recordAnalytics, signIn, signOut } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { ACCOUNT_PASSWORD, backend, people } from 'simulator/services';
import { profileQueryClient } from '../data/profileQueryClient';
import { mountRoot, openProfile, press } from '../testing';

const { maya, jonas, noor } = people;
const CHANGE = `POST /users/${maya.id}/change_password`;
const EMAIL = 'POST /v3/users/password_reset_email';
const FAILED = 'Something went wrong - please try again';
/**
 * Part of the toast for a failure that leaves the outcome open, where `FAILED` is the whole text
 * of the plain one.
 */
const UNSURE = /may already be saved/;
const SAVED = 'Password saved';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
// Also takes back the `fetch` spy that one of the e-mail tests installs.
afterEach(() => jest.restoreAllMocks());

/**
 * Finds the fields by their labels. A label that isn't on the screen throws, so a misspelt key
 * can't pass unnoticed.
 */
function fill(values: Record<string, string>) {
  for (const [label, text] of Object.entries(values))
    fireEvent.changeText(screen.getByLabelText(label), text);
}

const form = (currentPassword: string, newPassword: string, again = newPassword) =>
  fill({
    'Current password': currentPassword,
    'New password': newPassword,
    'Confirm new password': again,
  });

describe('changing the password', () => {
  beforeEach(() => openProfile({ route: 'changePassword' }));

  // Seven characters are one too few, which both new fields report. Eight spaces count as filled
  // in and as long enough, so the last case leaves nothing but the mismatch.
  it.each([
    ['', '', '', ['This field is required', 'This field is required', 'This field is required']],
    ['x', '1234567', '1234567', ['8 characters minimum', '8 characters minimum']],
    ['x', '        ', '12345678', ['Passwords must match']],
  ])('checks "%s", "%s", "%s" before anything is sent', async (current, next, again, messages) => {
    form(current, next, again);
    await press('Update password');
    // The labels of the three fields end in "assword". Those marked invalid remain, in the order
    // of the screen, and their hints carry the messages.
    const invalid = screen.getAllByLabelText(/assword$/).filter(({ props }) => props['aria-invalid']);
    expect(invalid.map(({ props }) => props.accessibilityHint)).toEqual(messages);
    expect(backend.requestsTo(CHANGE)).toEqual([]);
  });

  it('hands the new token to the host and empties the form, once for a double press', async () => {
    const { sent: analytics } = recordAnalytics();
    form(ACCOUNT_PASSWORD, 'another-walk');
    // Without `press` no time passes, so the second press comes while the first save is still
    // running. The suffix `.1` and the single analytics entry below show that one change was made.
    fireEvent.press(screen.getByRole('button', { name: 'Update password' }));
    await press('Update password');
    expect(screen.getByText(SAVED)).toBeOnTheScreen();
    expect(screen.queryByText(FAILED)).toBeNull();
    expect(screen.getByLabelText('New password')).toHaveDisplayValue('');
    expect(host.state.user?.token).toBe(`${maya.token}.1`);
    expect(analytics).toEqual([['AccountPasswordUpdated', undefined]]);
  });

  it('hands over the new token however late it comes', async () => {
    backend.faults.set(CHANGE, 'hang');
    form(ACCOUNT_PASSWORD, 'another-walk');
    await press('Update password');
    await pass(60_000);
    // Lets the hanging request go on. The form stopped waiting long ago, but `finish` is chained
    // to the request itself and still confirms the change.
    backend.faults.clear();
    await pass();
    expect(host.state.user?.token).toBe(`${maya.token}.1`);
    expect(screen.getByText(SAVED)).toBeOnTheScreen();
  });

  it('says nothing of a stalled attempt that fails after the next one has succeeded', async () => {
    let fail = (_reason: Error) => {};
    // Hands the promise's `reject` to the test, which thus decides when the first attempt fails.
    host.override('HTTPClientBridge', 'post', () => new Promise((_resolve, reject) => (fail = reject)));
    form(ACCOUNT_PASSWORD, 'another-walk');
    await press('Update password');
    await pass(30_000);
    host.restore('HTTPClientBridge', 'post');
    await press('Update password');
    // The form gave up on the first attempt before it took the second press. That attempt's
    // `catch` has already run, so this rejection brings no further toast.
    fail(new Error('The connection was lost'));
    await pass(500);
    expect(screen.queryByText(/went wrong/)).toBeNull();
    expect(screen.getByText(SAVED)).toBeOnTheScreen();
  });

  /** The platform takes or refuses each password at once, and the returned functions let its responses through. */
  function holdResponses() {
    const respond: (() => void)[] = [];
    host.override('HTTPClientBridge', 'post', async (path: string, body: Record<string, unknown>) => {
      const response = await backend.platform('POST', path, body, maya);
      // The platform has already acted when the response is held, so a test delays only the news
      // of it. The index in `respond` is the order of the requests: 0 is the first attempt, 1 the
      // second.
      await new Promise<void>(resolve => respond.push(resolve));
      return response;
    });
    return respond;
  }

  // `order` tells which attempt is answered first. In the first case the repeat is refused while
  // the stalled attempt may still succeed, hence the doubt, and then that attempt confirms. In the
  // second the success has already ended the change, so the refusal stays silent. In the third the
  // new password starts a change of its own, which takes over `mayBeSaved`; the late success
  // belongs to the former change and leaves the doubtful text standing.
  it.each([
    ['a refused repeat', 'another-walk', [1, 0], [UNSURE, SAVED]],
    ['a repeat that is refused later', 'another-walk', [0, 1], [SAVED, SAVED]],
    ['another password, which is refused', 'third-walk', [1, 0], [UNSURE, UNSURE]],
  ])('tells how a stalled change ended after %s', async (_next, newPassword, order, messages) => {
    const respond = holdResponses();
    form(ACCOUNT_PASSWORD, 'another-walk');
    await press('Update password');
    // The first attempt has reached its time limit by now. Before that, `useOneAtATime` would not
    // take the second press.
    await pass(15_000);
    form(ACCOUNT_PASSWORD, newPassword);
    await press('Update password');
    for (const [index, attempt] of order.entries()) {
      respond[attempt]?.();
      await pass(500);
      expect(screen.getByText(/went wrong|saved/)).toHaveTextContent(messages[index] ?? '');
    }
    // The first attempt is the one that went through. Its token reaches the host even where the
    // form says nothing, because `updatePassword` hands it over before `finish` compares the
    // changes.
    expect(host.state.user?.token).toBe(`${maya.token}.1`);
  });

  it('keeps the newest token when the response to an earlier change comes last', async () => {
    const respond = holdResponses();
    form(ACCOUNT_PASSWORD, 'another-walk');
    await press('Update password');
    await pass(15_000);
    // The platform has already made the first change, so the current password is now
    // "another-walk".
    form('another-walk', 'third-walk');
    await press('Update password');
    for (const attempt of [1, 0]) {
      respond[attempt]?.();
      await pass(500);
    }
    // `awaitToken` numbers the attempts, say 1 and 2. The second response sets `newest` to 2; the
    // first then finds 1 < 2 and drops its token, which would have replaced the newer one.
    expect(host.state.user?.token).toBe(`${maya.token}.2`);
  });

  // There are two moments at which the former user's request could show up: at the time limit, and
  // when the response comes after all.
  it('says nothing of a late response to the next user, whose token stays', async () => {
    backend.faults.set(CHANGE, 'hang');
    form(ACCOUNT_PASSWORD, 'another-walk');
    await press('Update password');
    await signIn(noor);
    await pass(15_000);
    expect(screen.queryByText(UNSURE)).toBeNull();
    backend.faults.clear();
    await pass(500);
    expect(screen.queryByText(SAVED)).toBeNull();
    expect(host.state.user?.token).toBe(noor.token);
  });

  it('keeps the form and the token after a refusal', async () => {
    form('wrong', 'another-walk');
    await press('Update password');
    expect(screen.getByText(FAILED)).toBeOnTheScreen();
    expect(screen.getByLabelText('New password')).toHaveDisplayValue('another-walk');
    // The host must get no call at all, not even one with the old token.
    expect(host.callsOf('AuthenticationBridge', 'setToken')).toEqual([]);
  });

  // The limits and the texts differ. Silence of the platform ends after 15 seconds and leaves open
  // whether the password was saved; silence of the host ends within 3 seconds as a plain failure.
  it.each([
    ['the platform', 15_000, () => backend.faults.set(CHANGE, 'hang'), UNSURE],
    [
      'the host',
      3000,
      () => host.override('UserProfileBridge', 'getUser', () => new Promise(() => {})),
      FAILED,
    ],
  ])('can be tried again when %s never answers', async (_who, limit, hang, message) => {
    hang();
    form(ACCOUNT_PASSWORD, 'another-walk');
    await press('Update password');
    await pass(limit);
    expect(screen.getByText(message)).toBeOnTheScreen();
    host.restore('UserProfileBridge', 'getUser');
    await press('Update password');
    expect(backend.requestsTo(CHANGE).at(-1)?.data.new_password).toBe('another-walk');
  });
});

describe('adding a password', () => {
  async function setLongEnough() {
    fill({ 'New password': 'long-enough', 'Confirm new password': 'long-enough' });
    await press('Set password');
  }

  // Repeats stay in the list, so its length is the number of e-mails asked for.
  const addresses = () => backend.requestsTo(EMAIL).map(({ data }) => data.email);

  it('sends the e-mail for the press in the settings, and nothing for the next user', async () => {
    await openProfile({ user: jonas, route: 'editProfile' });
    await press('Navigate to Set password');
    expect(screen.getByText(/We sent a link to jonas@example.com/)).toBeOnTheScreen();
    expect(addresses()).toEqual([jonas.email]);
    // The same route now serves another user. Had `hasPressed` stayed true in it, a second request
    // would go out for her.
    await signIn(noor);
    await pass(500);
    expect(screen.queryByText(/We sent a link/)).toBeNull();
    expect(addresses()).toHaveLength(1);
  });

  it('sends the e-mail for a press alone when a link has opened the screen', async () => {
    // The path yields the text "true", which is not the boolean that `sendIfPressed` insists on.
    await openProfile({ user: jonas, route: 'setPasswordEmail?hasPressed=true' });
    await pass(1000);
    expect(screen.getByText(jonas.email)).toBeOnTheScreen();
    expect(addresses()).toEqual([]);
    await press('Set password');
    expect(screen.getByText(/We sent a link to jonas@example.com/)).toBeOnTheScreen();
    await press('Resend link');
    expect(addresses()).toEqual([jonas.email, jonas.email]);
  });

  it('loads the address for the press when that has failed before', async () => {
    backend.faults.set('GET /users/me', { status: 500 });
    await openProfile({ user: jonas, route: 'setPasswordEmail' });
    await pass(10_000);
    // No address has been loaded, so the press fetches the user again. The fault is still set, and
    // this press ends in the toast without asking for an e-mail.
    await press('Set password');
    await pass(2000);
    expect(screen.getByText(FAILED)).toBeOnTheScreen();
    backend.faults.clear();
    await press('Set password');
    expect(addresses()).toEqual([jonas.email]);
  });

  it("says nothing to the next user about a former user's e-mail", async () => {
    await openProfile({ user: jonas, route: 'setPasswordEmail' });
    let respond = (_response: Response) => {};
    const response = new Promise<Response>(resolve => {
      respond = resolve;
    });
    // Holds the next `fetch` alone, so the press must come right after it. The requests of the
    // following sign-in are answered as usual.
    jest.spyOn(globalThis, 'fetch').mockReturnValueOnce(response);
    await press('Set password');
    await signIn(noor);
    respond(new Response('', { status: 500 }));
    await pass();
    expect(screen.queryByText(FAILED)).toBeNull();
  });

  it('says when the e-mail could not be sent', async () => {
    backend.faults.set(EMAIL, { status: 500 });
    await openProfile({ user: jonas, route: 'setPasswordEmail' });
    await press('Set password');
    expect(screen.getByText(FAILED)).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Set password' })).toBeOnTheScreen();
  });

  // Without the parameter the screen sends true, which reaches the platform as 1; the text "true"
  // turns it into 0.
  it.each([
    ['', 1],
    ['&mustAcceptToS=true', 0],
  ])('takes the token from the path "…%s"', async (query, accepted) => {
    backend.accounts.state.passwordLinks.abc = jonas.id;
    await openProfile({ user: jonas, route: `setPasswordForm?internalToken=abc${query}` });
    await setLongEnough();
    expect(screen.getByText(SAVED)).toBeOnTheScreen();
    expect(backend.requests.find(({ path }) => path.includes('passwordless'))?.data).toEqual({
      internal_token: 'abc',
      password: 'long-enough',
      accepted_tos_by_popup: accepted,
    });
  });

  it("keeps the sign-in when the link is another account's, and says whose password it was", async () => {
    backend.accounts.state.passwordLinks.abc = jonas.id;
    await openProfile({ user: noor, route: 'setPasswordForm?internalToken=abc' });
    await setLongEnough();
    expect(screen.getByText(/saved for another account/)).toBeOnTheScreen();
    // The link decides whose password is set, not the sign-in, so it lands in the other account.
    expect(backend.accounts.account(jonas.id).password).toBe('long-enough');
    expect(host.state.user?.token).toBe(noor.token);
  });

  it("keeps the sign-in when it can't tell whose password it was", async () => {
    backend.accounts.state.passwordLinks.abc = jonas.id;
    // Makes the question of whose token came back fail. `setPassword` answers "unknown": the
    // password counts as saved, but the host gets no new token.
    backend.faults.set('GET /v3/users/me', { status: 500 });
    await openProfile({ user: noor, route: 'setPasswordForm?internalToken=abc' });
    await setLongEnough();
    expect(screen.getByText(SAVED)).toBeOnTheScreen();
    expect(host.state.user?.token).toBe(noor.token);
  });

  it('offers no second password, also in a root that was open before', async () => {
    backend.accounts.state.passwordLinks.abc = jonas.id;
    await openProfile({ user: jonas, route: 'editProfile' });
    // `screen` stands for the latest render. The first root's queries must be kept before
    // `mountRoot` renders the second.
    const settings = screen;
    await mountRoot('link', 'setPasswordForm?internalToken=abc');
    await setLongEnough();
    expect(host.state.user?.token).toBe(`${jonas.token}.1`);
    expect(settings.getByRole('button', { name: 'Navigate to Change password' })).toBeTruthy();
  });

  it("tells the next user nothing of a former user's password", async () => {
    backend.accounts.state.passwordLinks.abc = jonas.id;
    await openProfile({ user: jonas, route: 'setPasswordForm?internalToken=abc' });
    // Keeps the host busy for 2 seconds, so that the next user signs in after the platform has
    // taken the password but before the form can confirm it.
    host.override('AuthenticationBridge', 'setToken', async () => {
      await new Promise<void>(resolve => setTimeout(resolve, 2000));
    });
    await setLongEnough();
    await signIn(noor);
    await pass(3000);
    expect(screen.queryByText(SAVED)).toBeNull();
    // The query client outlives the sign-in, so the former user's flag must not turn up in it.
    expect(profileQueryClient.getQueryData(['hasPassword'])).not.toBe(true);
  });

  it("never uses a former user's link for the next", async () => {
    backend.accounts.state.passwordLinks.abc = jonas.id;
    await openProfile({ user: jonas, route: 'setPasswordForm?internalToken=abc' });
    await signOut();
    await signIn(noor);
    await pass();
    await setLongEnough();
    // The user's leaving has removed the token from the route. The next user's attempt therefore
    // fails, and the account behind the link still has no password.
    expect(screen.getByText(FAILED)).toBeOnTheScreen();
    expect(backend.accounts.account(jonas.id).password).toBeNull();
    expect(host.state.user?.token).toBe(noor.token);
  });
});
