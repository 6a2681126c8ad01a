/*
 * Tests the account calls against the simulated host and backend: changing a password, asking for
 * the e-mail that adds one, and looking up sign-in methods. Each test signs a user in, calls the
 * API function and checks the rejection or the requests that the backend recorded. Console output
 * is silenced throughout, and the first test also reads the spy.
 */
import { settings } from 'attendee-common/settings';
import { pass, signIn } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { ACCOUNT_PASSWORD, backend, people } from 'simulator/services';
import { changePasswordApi, setPassword, triggerSetPasswordEmailApi, userLookupApi } from './accountApi';

const { maya, jonas } = people;
const EMAIL = 'POST /v3/users/password_reset_email';
const SET = 'POST /v3/auth/create_user_password_from_passwordless_token';

/**
 * Set anew before each test, because restoreAllMocks puts the real console.log back afterwards.
 */
let log: jest.SpyInstance;
beforeEach(() => {
  log = jest.spyOn(console, 'log').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

it('takes a refusal in an ordinary record for a failure, and logs no password', async () => {
  host.signIn(maya);
  const change = { userId: maya.id, current_password: 'wrong-secret', new_password: 'another-secret' };
  await expect(changePasswordApi(change)).rejects.toMatchObject({ status: 400 });
  expect(log).toHaveBeenCalledWith('Error updating password: ', [400]);
  // Both passwords contain "secret", so one search through the logged calls covers the current and
  // the new one.
  expect(JSON.stringify(log.mock.calls)).not.toContain('secret');
});

it('fails when a changed password brings no token', async () => {
  host.signIn(maya);
  // The post itself resolves, so the rejection has to come from renewAccess, whose check names
  // oauth_token in its message.
  host.override('HTTPClientBridge', 'post', async () => ({ oauth_token: '' }));
  const change = { userId: maya.id, current_password: ACCOUNT_PASSWORD, new_password: 'another-secret' };
  await expect(changePasswordApi(change)).rejects.toThrow('oauth_token');
});

it('asks the public API for the e-mail, whose link adds a password', async () => {
  host.signIn(jonas);
  await triggerSetPasswordEmailApi({ email: jonas.email });
  expect(backend.requestsTo(EMAIL)).toMatchObject([
    {
      host: settings.apiHosts.prod,
      headers: { authorization: `Bearer ${jonas.token}` },
      data: { email: jonas.email, application: 'attendee', must_link_account: false },
    },
  ]);
  // The key of the recorded link serves as its token, which replaces opening the e-mail.
  const [internal_token] = Object.keys(backend.accounts.state.passwordLinks);
  await setPassword({ internal_token, new_password: 'long-enough', accepted_tos_by_popup: true });
  // setPassword renames new_password to password and sends true as 1; toEqual would also fail on
  // an additional field.
  expect(backend.requestsTo(SET)[0]?.data).toEqual({
    internal_token,
    password: 'long-enough',
    accepted_tos_by_popup: 1,
  });
  expect(await userLookupApi({ email: jonas.email })).toEqual({
    sign_in_methods: ['google_login', 'password'],
  });
});

it("sends no e-mail with the next user's token", async () => {
  await signIn(jonas);
  // The token is read from the host only when the 1000 ms are over. By then Maya is signed in, so
  // it would be hers, while the address is still that of Jonas.
  host.override(
    'AuthenticationBridge',
    'getAuthenticationToken',
    () => new Promise(resolve => setTimeout(() => resolve(host.state.user?.token), 1000)),
  );
  // Caught right away, so that the rejection has a handler while the test goes on; outcome then
  // resolves to the error's name.
  const outcome = triggerSetPasswordEmailApi({ email: jonas.email }).catch(error => error.name);
  await signIn(maya);
  await pass(1000);
  expect(await outcome).toBe('AccountChangedError');
  expect(backend.requestsTo(EMAIL)).toEqual([]);
});

it('names the status of an e-mail that was not sent', async () => {
  host.signIn(jonas);
  // The address isn't the signed-in user's, and the backend refuses it. fetch resolves on a 400
  // too, so the message comes from the function's own check of response.ok.
  await expect(triggerSetPasswordEmailApi({ email: maya.email })).rejects.toThrow('Status: 400');
});
