/*
 * Drives the phone number step against a simulated backend: rejected input, formatting, pasted
 * numbers, the country picker, server errors and a change of user. Each test starts with the step
 * open in the first run. Results are judged by the screen, by the requests that reach the backend
 * and by the stored number, which has to stay empty when a registration fails.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { pass, recordAnalytics, signIn, signOut } from 'attendee-common/testing';
import { backend, members, people } from 'simulator/services';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { API, press } from '../../testing';
import { GENERIC_ERROR, openInFirstRun, pressTwice, submitNumber } from '../testing';

const REGISTER = `POST ${API}/phonenumber`;
/**
 * Looked up afresh on each call, because a change of user builds a new input.
 */
const input = () => screen.getByPlaceholderText('Phone number');
const storedNumber = () => StorageContext.get(ContextKey.PhoneNumber);

jest.spyOn(console, 'warn').mockImplementation();
beforeEach(() => openInFirstRun('socialAddPhoneNumber'));

it.each([
  ['', 'This field is required'],
  ['415555', 'Please add a valid phone number'],
  ['41555501990', 'Please add a valid phone number'],
])('rejects "%s" and counts each attempt', async (text, message) => {
  const analytics = recordAnalytics();
  await submitNumber(text);
  await press('Continue');
  expect(screen.getByText(message)).toBeOnTheScreen();
  // One event for the press inside submitNumber and one for the second press, although the message
  // is the same both times.
  expect(analytics.names).toEqual(['OnboardingInvalidPhoneNumber', 'OnboardingInvalidPhoneNumber']);
  expect(backend.requestsTo(REGISTER)).toEqual([]);

  // After the first submit, the form validates again on each change, so a good number removes the
  // message without another press.
  fireEvent.changeText(input(), '4155550199');
  await pass();
  expect(screen.queryByText(message)).toBeNull();
});

it('takes a possible number, and keeps it until the sign-out', async () => {
  // In the US, the three digits after the area code can't start with 0, so nobody has this number.
  // It passes because its ten digits are the right length.
  await submitNumber('2000000000');
  expect(screen.getByText('Enter in the code we just sent')).toBeOnTheScreen();
  expect(await storedNumber()).toBe('+12000000000');
  await signOut();
  expect(await storedNumber()).toBeNull();
});

it('has one code sent on a double press', async () => {
  fireEvent.changeText(input(), '4155550199');
  // Both presses can land before the spinner takes the button's place, so hiding the button isn't
  // enough to keep the request single.
  await pressTwice('Continue');
  expect(backend.requestsTo(REGISTER)).toHaveLength(1);
});

// The selected country is still the US, so these are read as Mexican only if the "+" comes first;
// readTypedNumber drops the blank or bracket before it.
it.each([' +52 55 1234 5678', '(+52) 55 1234 5678', '+52 55 1234 5678 '])(
  'keeps the digits of the pasted "%s"',
  async text => {
    await submitNumber(text);
    expect(await storedNumber()).toBe('+525512345678');
  },
);

it('lets the user delete a bracket that the formatting has added', () => {
  fireEvent.changeText(input(), '415');
  expect(input()).toHaveDisplayValue('(415)');
  fireEvent.changeText(input(), '(415');
  expect(input()).toHaveDisplayValue('(415');
});

it('reads a typed number again in the country that is picked afterwards', async () => {
  fireEvent.changeText(input(), '7400123456');
  // The flag of the current country is the label of the button that opens the sheet.
  await press('🇺🇸');
  fireEvent.changeText(screen.getByPlaceholderText('Search...'), 'kingdoom');
  expect(screen.getByText("We couldn't find that country.")).toBeOnTheScreen();
  fireEvent.changeText(screen.getByPlaceholderText('Search...'), 'kingdom');
  await press(/United Kingdom/);
  await press('Continue');
  expect(await storedNumber()).toBe('+447400123456');
});

it('explains a number that belongs to another account, until the next attempt', async () => {
  const analytics = recordAnalytics();
  await submitNumber(members.maya.phoneNumber);
  expect(screen.getByText(/it's linked to another email/)).toBeOnTheScreen();
  expect(analytics.names).toEqual(['PhoneNumberDoNotMatchToast']);
  expect(await storedNumber()).toBeNull();

  // Without an argument, submitNumber enters a number that is free to register.
  await submitNumber();
  expect(screen.getByText('Enter in the code we just sent')).toBeOnTheScreen();
  expect(screen.queryByText(/it's linked to another email/)).toBeNull();
});

it('shows the generic toast for any other failure, and allows another attempt', async () => {
  backend.faults.set(REGISTER, { status: 500 });
  await submitNumber();
  expect(screen.getByText(GENERIC_ERROR)).toBeOnTheScreen();
  backend.faults.clear();
  // The typed number is still in the field, so a press alone is enough to try again.
  await press('Continue');
  expect(await storedNumber()).toBe('+14155550199');
});

it("doesn't show a half-typed number to the next user", async () => {
  fireEvent.changeText(input(), '4155550199');
  // The session is the key of the view, so another user gets a new form and an empty field.
  await signIn(people.noor);
  expect(input()).toHaveDisplayValue('');
});

it("doesn't store the number for the next user", async () => {
  backend.faults.set(REGISTER, 'hang');
  await submitNumber();
  expect(screen.queryByRole('button', { name: 'Continue' })).toBeNull();
  // The first user's registration is still pending at this point; its outcome must not end up in
  // the storage of the second.
  await signIn(people.noor);
  backend.faults.clear();
  await pass();
  expect(await storedNumber()).toBeNull();
});
