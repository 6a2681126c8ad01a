/*
 * Drives the code verification step through its rendered screen, with a simulated backend that
 * records requests. Before a test starts, the step is open, a number has been submitted and the
 * request log is empty. The tests cover the field's rules, the outcomes of a verification, and the
 * resend button with its countdown.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { UserProfileModule } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { leaveApp, pass, recordAnalytics, returnToApp } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend } from 'simulator/services';
import { getContacts } from '../../contactSync/getContacts';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { API, press } from '../../testing';
import {
  GENERIC_ERROR,
  openInFirstRun,
  pressTwice,
  reportedStates,
  setContactsPermission,
  submitCode,
  submitNumber,
} from '../testing';

const WRONG_CODE = 'This code is wrong. Check it, or request a new one.';
/**
 * The bodies of the verify requests in the order sent; an empty list shows that a code was stopped
 * before it reached the service.
 */
const verifications = () => backend.requestsTo(`POST ${API}/phonenumber/verify`).map(({ data }) => data);

async function resend() {
  fireEvent.press(screen.getByText('Resend code'));
  await pass();
}

beforeEach(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  await openInFirstRun('socialAddPhoneNumber');
  await submitNumber();
  // Drops the registration made by submitNumber, which would otherwise count as a request of the
  // test itself.
  backend.requests.length = 0;
});
// Also puts back fetch and the replaced test code setting, which would leak into later tests.
afterEach(() => jest.restoreAllMocks());

// Length is judged before content: "1234a" has 5 characters and is reported as too short, while
// "12345a" has 6 and gets as far as the digit rule.
it.each([
  ['', 'This field is required'],
  ['1234a', 'Verification code must be at least 6 digits'],
  ['123456a', 'Verification code must be no more than 6 digits'],
  ['12345a', 'Verification code may only include digits'],
])('rejects "%s"', async (code, message) => {
  const analytics = recordAnalytics();
  await submitCode(code);
  expect(screen.getByText(message)).toBeOnTheScreen();
  expect(analytics.names).toEqual(['OnboardingIncorrectCode']);
  expect(verifications()).toEqual([]);
});

// The profile takes 2 seconds to answer, which is still within the lookup's time limit, so a real
// name is sent; an empty one gives way to the placeholder.
it.each([
  ['Jonas Okafor', 'Jonas Okafor'],
  ['', 'Quorvia user'],
])('waits for the profile, and registers "%s" as "%s"', async (name, sent) => {
  jest
    .spyOn(UserProfileModule, 'getUser')
    .mockImplementation(
      () => new Promise(resolve => setTimeout(() => resolve({ id: '300200', name }), 2000)),
    );
  await submitCode();
  await pass(3000);
  expect(verifications()).toEqual([{ phoneNumber: '+14155550199', code: '123456', name: sent }]);
  expect(screen.getByText('Find and follow friends')).toBeOnTheScreen();
});

it.each([
  ['qa', 'debug', ['PhoneVerified']],
  ['prod', 'debug', []],
  ['qa', 'release', []],
])('takes the test code in %s, %s: %j', async (environmentName, buildVariant, states) => {
  jest.replaceProperty(settings, 'testVerificationCode', '000000');
  Object.assign(host.state, { environmentName, buildVariant });
  await submitCode('000000');
  expect(reportedStates()).toEqual(states);
  // An accepted code gives one state and 1 - 1 = 0 messages; a refused one gives no state and 1 -
  // 0 = 1 message.
  expect(screen.queryAllByText(WRONG_CODE)).toHaveLength(1 - states.length);
});

it('says that a code is wrong, until another is typed', async () => {
  const analytics = recordAnalytics();
  await submitCode('654321');
  expect(screen.getByText(WRONG_CODE)).toBeOnTheScreen();
  expect(screen.queryByText(GENERIC_ERROR)).toBeNull();
  expect(analytics.names).toEqual(['OnboardingIncorrectCode']);

  // The error set on the field by the first attempt must not block the next submit.
  await submitCode();
  expect(screen.getByText('Find and follow friends')).toBeOnTheScreen();
});

it('has the contacts read in the country of a number only once that is verified', async () => {
  setContactsPermission('granted');
  host.state.contacts = [{ phoneNumbers: ['020 7946 0959'] }];
  // It may learn of the number later.
  backend.faults.set('GET /profile/api/users/me/private-profile', { status: 500 });
  await press('Back');
  await submitNumber('+44 7400 123456');
  // The permission is granted and a contact exists, so what holds the read back is the number that
  // is not verified yet.
  await expect(getContacts()).rejects.toThrow('Failed to access contacts');
  await submitCode();
  // 020 7946 0959 loses its leading 0 and gains +44 from the number just verified. The profile
  // request fails, so the country cannot have come from there.
  expect(await getContacts()).toEqual([{ phoneNumber: '+442079460959' }]);
});

it("doesn't call a code wrong that could not be checked", async () => {
  backend.faults.set(`POST ${API}/phonenumber/verify`, { status: 500 });
  await submitCode();
  expect(screen.getByText(GENERIC_ERROR)).toBeOnTheScreen();
});

it('goes on when only the response to the right code is lost', async () => {
  const send = globalThis.fetch;
  // The real request goes through first, so the service has accepted the code when the app sees a
  // network error. The mock applies once, which leaves the later status check working.
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(async (...request) => {
    await send(...request);
    throw new TypeError('Network request failed');
  });
  await submitCode();
  // A repeat would be refused, so success has to be confirmed without sending the code again.
  expect(verifications()).toHaveLength(1);
  expect(screen.getByText('Find and follow friends')).toBeOnTheScreen();
});

it('verifies once on a double press', async () => {
  fireEvent.changeText(screen.getByPlaceholderText('Verification code'), '123456');
  await pressTwice('Verify');
  expect(verifications()).toHaveLength(1);
});

it('sends nothing without a stored number', async () => {
  await StorageContext.remove(ContextKey.PhoneNumber);
  await submitCode();
  await resend();
  // One message comes from the verify press and one from the resend press.
  expect(screen.getAllByText(GENERIC_ERROR)).toHaveLength(2);
  expect(backend.requestsTo(`POST ${API}`)).toEqual([]);
});

it('resends the code, then waits ten seconds', async () => {
  const analytics = recordAnalytics();
  await resend();
  expect(analytics.params).toEqual({ ResendCode: { Screen: 'OnboardingPhoneNumberVerification' } });
  for (const left of ['10', '09', '08', '07', '06', '05', '04', '03', '02', '01']) {
    expect(screen.getByText(`00:00:${left}`)).toBeOnTheScreen();
    await pass(1000);
  }
  // Half a second of slack for the last tick, since each timer starts only after the render before
  // it.
  await pass(500);
  expect(screen.getByText('Resend code')).toBeOnTheScreen();
});

it('waits no longer because the user was away meanwhile', async () => {
  await resend();
  leaveApp();
  // The 20 seconds away exceed the wait of 10, so a single tick has to end it.
  await returnToApp(20_000);
  expect(screen.getByText('Resend code')).toBeOnTheScreen();
});

it("ends the wait although the phone's clock is set back meanwhile", async () => {
  await resend();
  // An hour back makes the measured time negative; each tick must still take off a second.
  jest.setSystemTime(Date.now() - 3_600_000);
  await pass(10_500);
  expect(screen.getByText('Resend code')).toBeOnTheScreen();
});

it('tells the user of a failed resend', async () => {
  const analytics = recordAnalytics();
  backend.faults.set(`POST ${API}/phonenumber`, { status: 500 });
  await resend();
  expect(screen.getByText(GENERIC_ERROR)).toBeOnTheScreen();
  // The wait applies to a failed resend too.
  expect(screen.getByText('00:00:10')).toBeOnTheScreen();
  expect(analytics.names).toEqual(['ResendCodeFailed']);
});
