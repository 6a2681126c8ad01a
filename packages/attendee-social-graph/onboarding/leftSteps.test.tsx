/*
 * Checks that a late answer does not disturb a user who has already gone back from the step that
 * asked for it. Each case opens a step above "Location", starts a request that hangs, goes back,
 * and only then lets the request end.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { pass } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { ContextKey, StorageContext } from '../contactSync/StorageContext';
import { SocialGraphHttpClient } from '../data/client/SocialGraphHttpClient';
import { API, press } from '../testing';
import { GENERIC_ERROR, openInFirstRun, setContactsPermission, submitCode, submitNumber } from './testing';

const NUMBER = `${API}/phonenumber`;

/**
 * Unlike the other starters, this presses a text and not a button found by `press`, so it lets
 * pending work run itself.
 */
async function resend() {
  fireEvent.press(screen.getByText('Resend code'));
  await pass();
}

const findFriends = () => press('Find friends');

// The last column says whether the backend is online when the held request is released, and so
// whether it succeeds. Both outcomes matter: a success could move the stack on, and a failure
// could show an error.
it.each<[string, string, () => Promise<void>, string, keyof typeof people, boolean]>([
  ['has the number registered', 'socialAddPhoneNumber', submitNumber, `POST ${NUMBER}`, 'jonas', true],
  ['has it refused', 'socialAddPhoneNumber', submitNumber, `POST ${NUMBER}`, 'jonas', false],
  ['has the code verified', 'socialVerifyPhoneNumber', submitCode, `POST ${NUMBER}`, 'jonas', true],
  ['has it refused', 'socialVerifyPhoneNumber', submitCode, `POST ${NUMBER}`, 'jonas', false],
  ['gets no new code', 'socialVerifyPhoneNumber', resend, `POST ${NUMBER}`, 'jonas', false],
  ['lacks a number', 'socialContactsPermissions', findFriends, `GET ${NUMBER}`, 'jonas', true],
  ['has a number', 'socialContactsPermissions', findFriends, `GET ${NUMBER}`, 'maya', true],
])(
  'leaves a user alone who %s after going back from %s',
  async (_, step, start, endpoint, user, succeeds) => {
    jest.spyOn(console, 'warn').mockImplementation();
    const askForContacts = setContactsPermission('denied');
    await openInFirstRun('Location', { user: people[user] });
    // The verification step needs a number that has been registered but not yet verified.
    if (step === 'socialVerifyPhoneNumber') await SocialGraphHttpClient.register('+14155550199');
    await StorageContext.put(ContextKey.PhoneNumber, '+14155550199');
    act(() => host.send('navigationEvent', { type: 'setRoute', identifier: 'first-run', route: step }));
    await pass(200);
    // Set only after the step has opened, so that the requests made on opening are not held up.
    backend.faults.set(endpoint, 'hang');
    await start();
    await press('Back');

    // Set before the faults are cleared, as the released request must already meet the chosen
    // state.
    backend.online = succeeds;
    backend.faults.clear();
    await pass(500);

    // The user is still on "Location" with no step, error or permission dialog on top.
    expect(screen.getByText('Location')).toBeVisible();
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
    expect(screen.queryByText(GENERIC_ERROR)).toBeNull();
    expect(askForContacts).not.toHaveBeenCalled();
  },
);
