/*
 * Drives the account settings through the mounted root and checks what reaches the simulated
 * platform, what the screen shows and which pages the host is asked to open. A test typically
 * changes the platform's data or sets a fault, acts as the user, lets time go by with `pass` and
 * then compares. A fault stays until `backend.faults.clear()`, so a test can decide when a failing
 * or hanging endpoint recovers. Changes of focus and trips to another app stand for the moments at
 * which the settings load their data again.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { imagePicker, type PermissionStatus, permissions } from 'attendee-common';
import {
  leaveApp,
  pass,
  poseAs,
  recordAnalytics,
  returnToApp,
  sendFocus,
  signIn,
} from 'attendee-common/testing';
import { Alert } from 'react-native';
import { host } from 'simulator/host';
import { ACCOUNT_PASSWORD, backend, people } from 'simulator/services';
import { mountRoot, openProfile, press } from '../testing';

const { maya, jonas } = people;
/**
 * The name and the picture are both saved through this endpoint, so `sent` lists both kinds of
 * change. The string is also the key under which faults are set.
 */
const SAVE = 'POST /users/me';
const LOOKUP = 'POST /users/lookup';

beforeEach(() => jest.spyOn(console, 'log').mockImplementation());
// The spies sit on objects that outlive a test, such as `console`, `Alert` and
// `FormData.prototype`, and would otherwise leak into the next one.
afterEach(() => jest.restoreAllMocks());

/** From the Account tab, so that there is a way back. */
async function openSettings() {
  await openProfile();
  await press('Account settings');
}

/**
 * Reads the requests anew at each call, so a test can ask again after a further step.
 */
const sent = () => backend.requestsTo(SAVE).map(({ data }) => data);

describe('the name', () => {
  const firstName = () => screen.getByLabelText('First name');
  const lastName = () => screen.getByLabelText('Last name');

  it('is saved when the user leaves at once, and only what they have changed', async () => {
    await openSettings();
    fireEvent.changeText(firstName(), 'Mia');
    fireEvent(firstName(), 'blur');
    await press('Go back');
    // One body, although both the blur and the leaving are occasions to save, and no `last_name`,
    // which was not touched.
    expect(sent()).toEqual([{ first_name: 'Mia' }]);
    expect(screen.getAllByText('Your changes were saved')).toHaveLength(1);
  });

  it('is saved when the host closes the container, and never for the next user', async () => {
    await openSettings();
    fireEvent.changeText(firstName(), 'Mia');
    // The field has had no blur here, so the typed text has to be sent while the form goes away.
    screen.unmount();
    await pass();
    expect(sent()).toEqual([{ first_name: 'Mia' }]);

    await openSettings();
    fireEvent.changeText(firstName(), 'Maja');
    await signIn(jonas);
    // Still the one request from before. 'Maja' was typed in Maya's form, and sending it after the
    // change of user would rename Jonas.
    expect(sent()).toHaveLength(1);
  });

  it('follows the platform while the user has typed nothing', async () => {
    await openSettings();
    // Only the first name is being edited, so the reload on return may replace the last name with
    // 'Berg' but has to leave 'Mia' alone.
    backend.accounts.account(maya.id).lastName = 'Berg';
    fireEvent.changeText(firstName(), 'Mia');
    sendFocus('account', false);
    sendFocus('account', true);
    await pass();
    expect(firstName()).toHaveDisplayValue('Mia');
    expect(lastName()).toHaveDisplayValue('Berg');
    // Typed back to the name the platform has, the field holds no change any more, and leaving
    // sends nothing.
    fireEvent.changeText(firstName(), 'Maya');
    await press('Go back');
    expect(sent()).toEqual([]);
  });

  it('follows the platform again once it is typed back', async () => {
    await openSettings();
    fireEvent.changeText(firstName(), 'Mia');
    // Equal to the saved name again, the field counts as untouched and takes 'Maria' from the
    // reload. If it still counted as edited, leaving would send 'Maya' and undo the change made on
    // the other device.
    fireEvent.changeText(firstName(), 'Maya');
    // On another device.
    backend.accounts.account(maya.id).firstName = 'Maria';
    sendFocus('account', false);
    sendFocus('account', true);
    await pass();
    expect(firstName()).toHaveDisplayValue('Maria');
    await press('Go back');
    expect(sent()).toEqual([]);
  });

  it('is saved as it was when the user types it back while the other one is being saved', async () => {
    await openSettings();
    backend.faults.set(SAVE, 'hang');
    fireEvent.changeText(firstName(), 'Mia');
    fireEvent(firstName(), 'blur');
    // 'Maya' is the name the form was loaded with, but 'Mia' is already on its way. A comparison
    // with the loaded name alone would find no change and leave 'Mia' on the platform.
    fireEvent.changeText(firstName(), 'Maya');
    backend.faults.clear();
    await pass();
    await press('Go back');
    expect(backend.accounts.account(maya.id).firstName).toBe('Maya');
  });

  it('ends as the user typed it last, also when the platform is slow to take an earlier one', async () => {
    await openSettings();
    let delay = 2000;
    // Each call takes the current delay and sets it to 0, so the first save lands after 2000 ms
    // and a later one at once. If 'Maja' were sent while 'Mia' was still pending, it would land
    // first and then be overwritten; the second save has to wait for the first.
    host.override('HTTPClientBridge', 'post', async (path: string, body: Record<string, unknown>) => {
      const ownDelay = delay;
      delay = 0;
      await new Promise<void>(resolve => setTimeout(resolve, ownDelay));
      return backend.platform('POST', path, body, maya);
    });
    fireEvent.changeText(firstName(), 'Mia');
    fireEvent(firstName(), 'blur');
    await pass();
    fireEvent.changeText(firstName(), 'Maja');
    await press('Go back');
    await pass(3000);
    expect(backend.accounts.account(maya.id).firstName).toBe('Maja');
  });

  it('stays as it was saved when it cannot be fetched again', async () => {
    await openSettings();
    // The save itself works; only the reading of the user after it fails.
    backend.faults.set('GET /users/me', { status: 500 });
    fireEvent.changeText(firstName(), 'Mia');
    fireEvent(firstName(), 'blur');
    await pass(2000);
    expect(screen.getByText('Your changes were saved')).toBeOnTheScreen();
    expect(firstName()).toHaveDisplayValue('Mia');
    expect(screen.getByText('Mia Lindqvist', { includeHiddenElements: true })).toBeTruthy();
    // The last user that could be fetched is still called 'Maya', so a form that compared with
    // that record would see no change here. The comparison has to be with the saved 'Mia'.
    fireEvent.changeText(firstName(), 'Maya');
    await press('Go back');
    expect(backend.accounts.account(maya.id).firstName).toBe('Maya');
  });

  it('follows the platform again once it is saved', async () => {
    await openSettings();
    fireEvent.changeText(firstName(), 'Mia');
    fireEvent(firstName(), 'blur');
    await pass();
    // On another device.
    backend.accounts.account(maya.id).firstName = 'Maria';
    sendFocus('account', false);
    sendFocus('account', true);
    await pass();
    expect(firstName()).toHaveDisplayValue('Maria');
    await press('Go back');
    // Only the save of 'Mia'. Once saved, the field is untouched again, so it takes 'Maria' and
    // leaving does not send the older text after it.
    expect(sent()).toHaveLength(1);
  });

  it('is saved as it was typed, not as an iPhone corrects it', async () => {
    await openSettings();
    const field = screen.getByLabelText('First name');
    fireEvent.changeText(field, 'Jonh');
    // iOS replaces the last word just before the field loses the focus.
    if (field.props.autoCorrect !== false) fireEvent.changeText(field, 'John');
    fireEvent(field, 'blur');
    await pass();
    expect(sent()).toEqual([{ first_name: 'Jonh' }]);
  });

  // The number is how often the error text appears: once for an empty field, not at all for two
  // spaces. Neither text is sent.
  it.each([
    ['', 1],
    ['  ', 0],
  ])('is never saved as "%s"', async (text, errors) => {
    await openSettings();
    fireEvent.changeText(lastName(), text);
    fireEvent(lastName(), 'blur');
    await pass();
    expect(screen.queryAllByText('This field is required')).toHaveLength(errors);
    expect(sent()).toEqual([]);
  });

  it('can be saved again after a failure', async () => {
    await openSettings();
    backend.faults.set(SAVE, { statusCode: 400 });
    fireEvent.changeText(firstName(), 'Mia');
    fireEvent(firstName(), 'blur');
    await pass(1500);
    expect(screen.getByText(/Your name may not have been saved/)).toBeOnTheScreen();
    backend.faults.clear();
    // The failed 'Mia' is still an unsaved change, so leaving sends it again without any new
    // typing.
    await press('Go back');
    expect(backend.accounts.account(maya.id).firstName).toBe('Mia');
  });

  it('counts as saved when only the response was lost', async () => {
    await openSettings();
    host.override('HTTPClientBridge', 'post', async () => {
      // The platform takes the name before the call fails, so the app receives nothing but an
      // error. Only the user's record, read again, can show that 'Mia' has arrived.
      backend.accounts.account(maya.id).firstName = 'Mia';
      throw new Error('The connection was lost');
    });
    fireEvent.changeText(firstName(), 'Mia');
    await press('Go back');
    expect(screen.getByText('Your changes were saved')).toBeOnTheScreen();
  });

  it('has no field until it is known', async () => {
    backend.faults.set('GET /users/me', { status: 500 });
    await openProfile({ route: 'editProfile' });
    await pass(5000);
    // Without a known name, an empty field could not be told from one that the user has cleared.
    expect(screen.queryByLabelText('First name')).toBeNull();
    expect(screen.queryByText(/password/i)).toBeNull();
    backend.faults.clear();
    await press('Try Again');
    expect(firstName()).toHaveDisplayValue('Maya');
  });
});

describe('the phone number', () => {
  // Only the beginning is matched, because the accessible name grows to 'Phone number,
  // +12125550123' once there is a number.
  const row = () => screen.getByRole('button', { name: /^Phone number/ });
  const openedPaths = () => host.callsOf('NativeNavigation', 'navigateTo').map(([path]) => path);

  it('is there when the user comes back from registering it', async () => {
    backend.socialGraph.state.phones = {};
    await openSettings();
    fireEvent.press(row());
    expect(openedPaths()).toEqual(['/friends/onboarding']);
    sendFocus('account', false);
    // Registered between the loss and the return of the focus, as the page just opened would do
    // it. The return is what makes the settings load the number.
    backend.socialGraph.state.phones[maya.id] = {
      phoneNumber: '+12125550123',
      verificationState: 'VERIFIED',
    };
    sendFocus('account', true);
    await pass(500);
    expect(row()).toHaveAccessibleName('Phone number, +12125550123');
    expect(row()).toBeDisabled();
  });

  it('is not registered again when it could not be loaded since', async () => {
    backend.socialGraph.state.phones = {};
    await openSettings();
    backend.faults.set('GET /profile/api/users/me/private-profile', { status: 500 });
    sendFocus('account', false);
    backend.socialGraph.state.phones[maya.id] = {
      phoneNumber: '+12125550123',
      verificationState: 'VERIFIED',
    };
    sendFocus('account', true);
    await pass(5000);
    // The settings last heard that there is no number, and the reload since then has failed.
    // Acting on that old answer would open the registration for a user who already has a number,
    // so the press may open nothing while the load keeps failing.
    fireEvent.press(row());
    await pass(5000);
    expect(openedPaths()).toEqual([]);
  });

  it('is loaded again, and not registered again, when it could not be loaded', async () => {
    backend.faults.set('GET /profile/api/users/me/private-profile', { status: 500 });
    await openProfile({ route: 'editProfile' });
    await pass(5000);
    // A failed load does not mean that there is no number. The press tries the load again, and
    // when that fails too, the user gets a message instead of the registration.
    fireEvent.press(row());
    await pass(5000);
    expect(screen.getByText('Something went wrong - please try again')).toBeOnTheScreen();
    backend.faults.clear();
    fireEvent.press(row());
    await pass(500);
    expect(row()).toHaveAccessibleName(/[+]/);
    // The press only served to load the number. Maya has one, so there is nothing to register.
    expect(openedPaths()).toEqual([]);
  });

  it('is registered with one press, also when it has to be loaded first', async () => {
    backend.socialGraph.state.phones = {};
    backend.faults.set('GET /profile/api/users/me/private-profile', { status: 500 });
    await openProfile({ route: 'editProfile' });
    await pass(5000);
    backend.faults.clear();
    // This single press does two things: it loads the missing answer and, as that says there is no
    // number, goes on to open the registration.
    fireEvent.press(row());
    await pass(500);
    expect(openedPaths()).toEqual(['/friends/onboarding']);
  });

  it('opens no page over another tab when it loads slowly', async () => {
    backend.socialGraph.state.phones = {};
    backend.faults.set('GET /profile/api/users/me/private-profile', { status: 500 });
    await openProfile({ route: 'editProfile' });
    await pass(5000);
    backend.faults.clear();
    fireEvent.press(row());
    // The focus leaves while the load is still running, so its end must not open a page over the
    // other tab. The press is dropped rather than kept for later: the single path at the end
    // belongs to the new press after the return.
    sendFocus('account', false);
    await pass(500);
    expect(openedPaths()).toEqual([]);
    sendFocus('account', true);
    await pass(500);
    fireEvent.press(row());
    expect(openedPaths()).toEqual(['/friends/onboarding']);
  });
});

describe('the password', () => {
  it('waits until it is known whether there is one, however often it is pressed', async () => {
    backend.faults.set(LOOKUP, 'hang');
    await openSettings();
    // The presses join the look-up that is under way instead of starting one each, hence the
    // single request.
    for (let presses = 0; presses < 3; presses++) await press('Navigate to Password');
    expect(backend.requestsTo(LOOKUP)).toHaveLength(1);
    // The look-up begins anew.
    leaveApp();
    await returnToApp();
    backend.faults.clear();
    await pass(500);
    expect(screen.getByRole('button', { name: 'Update password' })).toBeOnTheScreen();
    // The look-up that the presses waited for was replaced by a new one. That is no failure, so no
    // error may appear for it.
    expect(screen.queryByText('Something went wrong - please try again')).toBeNull();
  });

  it('says when that could not be looked up', async () => {
    backend.faults.set(LOOKUP, { status: 500 });
    await openSettings();
    await press('Navigate to Password');
    expect(screen.getByText('Something went wrong - please try again')).toBeOnTheScreen();
  });

  it('is looked up again when the user comes back from another app', async () => {
    await openProfile({ user: jonas, route: 'editProfile' });
    expect(screen.getByText('Set password')).toBeOnTheScreen();
    // Jonas starts without a password, which is why the row reads 'Set password'. The new one is
    // set outside the app and shows up through the look-up on return.
    backend.accounts.account(jonas.id).password = ACCOUNT_PASSWORD;
    leaveApp();
    await returnToApp();
    expect(screen.getByText('Change password')).toBeOnTheScreen();
  });
});

describe('the picture', () => {
  const picked = { assets: [{ uri: 'file:///tmp/1.jpg', type: 'image/jpg', fileName: '1.jpg' }] };
  // Lists the address of each picture found, or undefined for one without a source. The tests
  // therefore ask whether an address is in the list, not where.
  const pictures = () => screen.queryAllByLabelText('Profile picture').map(({ props }) => props.source?.uri);

  beforeEach(() => {
    jest.spyOn(imagePicker, 'chooseFromLibrary').mockResolvedValue(picked);
    // Taken before the spy replaces it. Calling `this.append` from inside the mock would run the
    // mock again, without end.
    const { append } = FormData.prototype;
    // Node's form takes data where the phone's takes the address of a file.
    jest.spyOn(FormData.prototype, 'append').mockImplementation(function (this: FormData, field, value) {
      // `Object` makes this safe to destructure for any value: a plain string yields no `uri` and
      // is passed on as it is, while an object with a `uri` becomes a `File`.
      const { uri, name, type } = Object(value);
      append.call(this, field, uri ? new File(['picture'], name, { type, lastModified: 0 }) : value);
    });
  });

  async function choose() {
    await press('Update picture');
    await press('Choose from library');
  }

  it('shows at once, then comes from the platform, and can be deleted', async () => {
    await openSettings();
    // Started after the settings are open, so the events of opening them stay out of the expected
    // list.
    const { sent: analytics } = recordAnalytics();
    backend.faults.set('POST /media', 'hang');
    await choose();
    // While the upload hangs, the picture shown is the file on the phone. Afterwards it has to
    // give way to the platform's own copy.
    expect(pictures()).toContain('file:///tmp/1.jpg');
    backend.faults.clear();
    await pass(500);
    expect(pictures()).not.toContain('file:///tmp/1.jpg');
    expect(pictures()).toContainEqual(expect.stringMatching(/^data:image/));

    await press('Update picture');
    await press('Delete');
    // Choosing and deleting both end as a save of `image_id`, in the order in which the user did
    // them.
    expect(sent()).toEqual([{ image_id: 'image-1' }, { image_id: '' }]);
    expect(analytics.map(([name]) => name)).toEqual([
      'OpenEditPicture',
      'ChoosePhotoFromLibrary',
      'PictureChangeRequest',
      'PictureChangeSuccess',
      'OpenEditPicture',
      'DeletePhoto',
    ]);
    await press('Update picture');
    expect(screen.getByRole('button', { name: 'Delete' })).toBeDisabled();
  });

  const loseResponse = () =>
    host.override('HTTPClientBridge', 'post', async (path: string, body: Record<string, unknown>) => {
      // The request is carried out in full before the error is thrown, so the change stands and
      // only the answer is missing. Other paths still answer, which lets the upload before the
      // save succeed.
      const response = await backend.platform('POST', path, body, maya);
      if (path === 'users/me/') throw new Error('The connection was lost');
      return response;
    });
  const failRefetch = () => backend.faults.set('GET /users/me', { status: 500 });

  it.each([
    ['Choose from library', 'the response was lost', loseResponse],
    ['Delete', 'the response was lost', loseResponse],
    ['Choose from library', 'the user could not be fetched again', failRefetch],
    ['Delete', 'the user could not be fetched again', failRefetch],
  ])('has changed after "%s" when only %s', async (change, _what, fail) => {
    const { state } = backend.accounts;
    // The account needs a picture to begin with: 'Delete' has to have something to remove, and the
    // check at the end looks for this address to be gone.
    state.images.old = 'https://images.example/old.jpg';
    backend.accounts.account(maya.id).imageId = 'old';
    await openSettings();
    fail();
    await press('Update picture');
    await press(change);
    await pass(2000);
    // The change is sent once. The missing answer is not met with a second save.
    expect(sent()).toHaveLength(1);
    expect(pictures()).not.toContain(state.images.old);
    expect(screen.queryByText('Something went wrong - please try again')).toBeNull();
  });

  it('is offered for no other change while it is uploaded, wherever the settings are open', async () => {
    await openSettings();
    backend.faults.set('POST /media', 'hang');
    await choose();
    await press('Go back');
    const button = () => screen.getByRole('button', { name: 'Update picture' });
    await press('Account settings');
    expect(button()).toBeDisabled();
    // A second root, in another container, mounted while the upload hangs. Its button is disabled
    // too, so the running upload has to be known outside the screen that began it.
    await mountRoot('settings', 'editProfile');
    expect(button()).toBeDisabled();
    backend.faults.clear();
    await pass(500);
    expect(button()).toBeEnabled();
  });

  it('is chosen in a picker that no sheet covers', async () => {
    // This promise never settles, like a picker that stays open. The sheet has to be gone by then,
    // not only after a picture is chosen.
    jest.spyOn(imagePicker, 'chooseFromLibrary').mockReturnValue(new Promise(() => {}));
    await openSettings();
    await choose();
    await pass(500);
    expect(screen.queryByText('Choose from library')).toBeNull();
  });

  it('stays in sight while a name is saved', async () => {
    await openSettings();
    backend.faults.set('POST /media', 'hang');
    await choose();
    fireEvent.changeText(screen.getByLabelText('First name'), 'Mia');
    fireEvent(screen.getByLabelText('First name'), 'blur');
    await pass(500);
    // This one save is the name's, as the picture's own has to wait for the hanging upload. The
    // platform's record does not have the new picture yet, so taking it over after the name is
    // saved must not remove the local file.
    expect(sent()).toHaveLength(1);
    expect(pictures()).toContain('file:///tmp/1.jpg');
  });

  it.each(['GET /media/upload', 'POST /media', 'POST /media/upload'])(
    'goes back to the old one, and says so, when %s fails',
    async endpoint => {
      await openSettings();
      backend.faults.set(endpoint, { status: 500 });
      await choose();
      expect(pictures()).not.toContain('file:///tmp/1.jpg');
      // All three endpoints come before the save, so a failure in any of them leaves the account's
      // picture as it was.
      expect(sent()).toEqual([]);
      expect(screen.getByText('Something went wrong - please try again')).toBeOnTheScreen();
    },
  );

  it('never becomes that of the next user', async () => {
    await openSettings();
    backend.faults.set('POST /media', 'hang');
    await choose();
    await signIn(jonas);
    await pass(500);
    // Maya's upload is still hanging, but it must not block the button for Jonas.
    expect(screen.getByRole('button', { name: 'Update picture' })).toBeEnabled();
    backend.faults.clear();
    // The end of the upload must not have the next user's record loaded anew: the form would close.
    backend.faults.set('GET /users/me', 'hang');
    await pass(500);
    expect(screen.getByLabelText('First name')).toBeOnTheScreen();
    // Once released, the first step ends but the next one never starts. Going on would upload and
    // save Maya's picture while Jonas is signed in.
    expect(backend.requestsTo('POST /media/upload')).toEqual([]);
    expect(sent()).toEqual([]);
  });

  it('never becomes that of the next user, who signs in behind the picker', async () => {
    // Begins as an empty function so that it has a value for the compiler. The promise below puts
    // its own `resolve` here, which lets the test choose the moment of the pick.
    let pick = (_images: typeof picked) => {};
    jest.spyOn(imagePicker, 'chooseFromLibrary').mockReturnValue(
      new Promise(resolve => {
        pick = resolve;
      }),
    );
    await openSettings();
    await choose();
    await signIn(jonas);
    // The user changed between the opening of the picker and the choice, so the user has to be
    // checked after the wait as well as before it.
    pick(picked);
    await pass(500);
    expect(sent()).toEqual([]);
  });

  it('is not taken on iOS', async () => {
    await openSettings();
    await press('Update picture');
    expect(screen.getByText('Choose from library')).toBeOnTheScreen();
    expect(screen.queryByText('Take photo')).toBeNull();
  });

  // After the status come the number of times the camera opens and the number of alerts. 'denied'
  // leads to neither, and 'blocked' to an alert alone.
  it.each<[PermissionStatus, number, number]>([
    ['granted', 1, 0],
    ['denied', 0, 0],
    ['blocked', 0, 1],
  ])('is taken on Android, where the camera is %s, %d times', async (status, photos, alerts) => {
    // The camera is cancelled at once, so no upload follows and only the call itself is counted.
    const takePhoto = jest.spyOn(imagePicker, 'takePhoto').mockResolvedValue({ didCancel: true });
    const alert = jest.spyOn(Alert, 'alert').mockImplementation();
    jest.spyOn(permissions, 'request').mockResolvedValue(status);
    poseAs('android');
    await openSettings();
    await press('Update picture');
    await press('Take photo');
    expect(takePhoto).toHaveBeenCalledTimes(photos);
    expect(alert).toHaveBeenCalledTimes(alerts);
  });
});
