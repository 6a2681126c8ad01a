/*
 * Drives the onboarding steps through the rendered app against a simulated backend and host, and
 * checks skipping, going back, the contacts permission and the analytics. Most tests open a step
 * in the first run, press buttons by their visible names, then look at the screen and at what the
 * host was told: the reported states and the closed containers. Time moves only through helpers
 * such as pass and returnToApp, so the waits belong to the scenario.
 */
import { act, screen } from '@testing-library/react-native';
import { leaveApp, pass, recordAnalytics, returnToApp, sendFocus } from 'attendee-common/testing';
import { host } from 'simulator/host';
import { backend, people } from 'simulator/services';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { press } from '../../testing';
import {
  closedContainers,
  openInFirstRun,
  pressTwice,
  reportedStates,
  setContactsPermission,
  submitCode,
  submitNumber,
} from '../testing';

const SHEET_TITLE = /Connecting with friends/;

it('confirms a skip in the sheet of the top step only', async () => {
  const analytics = recordAnalytics();
  await openInFirstRun('socialAddPhoneNumber');
  await submitNumber();

  await press('Skip');
  // The register step stays mounted below the verification step, so hidden elements are included
  // to prove that it hasn't opened a sheet of its own.
  expect(screen.getAllByText(SHEET_TITLE, { includeHiddenElements: true })).toHaveLength(1);
  await press('Find your friends');
  expect(screen.queryByText(SHEET_TITLE)).toBeNull();
  // Choosing to go on closes just the sheet; the container stays open.
  expect(closedContainers()).toEqual([]);

  await press('Skip');
  await press('No thanks');
  expect(analytics.names.filter(name => /maybe/i.test(name))).toEqual([
    'MAYBE_LATER',
    'MAYBE_LATER',
    'MaybeLater',
  ]);
  // This event comes from the dismissal itself, so it appears once although Skip was pressed
  // twice, and it names the verification step, the one on top.
  expect(analytics.params.MaybeLater).toEqual({
    Screen: 'OnboardingPhoneNumberVerification',
    Category: 'Onboarding',
  });
  expect(reportedStates()).toEqual(['PhoneRegistrationMissing']);
  expect(closedContainers()).toEqual(['first-run']);
});

it('has a back button only above another step', async () => {
  await openInFirstRun('socialAddPhoneNumber');
  await submitNumber();
  await press('Back');
  expect(screen.getByText('Can we get your number?')).toBeOnTheScreen();
  // The register step was opened first, so there is nothing below it to go back to.
  expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
});

it('goes back one step on a double press', async () => {
  await openInFirstRun('socialAddPhoneNumber');
  await submitNumber();
  await pressTwice('Back');
  expect(screen.getByText('Can we get your number?')).toBeOnTheScreen();
  expect(closedContainers()).toEqual([]);
});

it('asks for the permission after the detour through the phone number', async () => {
  const request = setContactsPermission('granted');
  await openInFirstRun('socialContactsPermissions', { askPermissionsDirectly: 'true' });
  await submitNumber();
  // Submitting the number isn't enough: the permission is requested only once the code has been
  // accepted too.
  expect(request).not.toHaveBeenCalled();
  await submitCode();
  expect(request).toHaveBeenCalledTimes(1);

  await pass(5000);
  await pass(500);
  expect(screen.getByText('We found 4 of your friends')).toBeOnTheScreen();
  await press('Finish');
  expect(closedContainers()).toEqual(['first-run']);
});

it('checks the phone number although a link calls it verified', async () => {
  const request = setContactsPermission('granted');
  await openInFirstRun('Location');
  // A query gives the text "true" and not a boolean, so the step must still send the user to the
  // phone number.
  const route = 'socialContactsPermissions?phoneNumberVerified=true';
  act(() => host.send('navigationEvent', { type: 'setRoute', identifier: 'first-run', route }));
  await press('Find friends');
  expect(screen.getByText('Can we get your number?')).toBeOnTheScreen();
  expect(request).not.toHaveBeenCalled();
});

it('syncs the contacts once the user is back from the settings and has allowed it', async () => {
  setContactsPermission('blocked');
  await openInFirstRun('socialContactsPermissions', { user: people.maya });
  // A stored verified number spares this test the detour through the two phone steps.
  await StorageContext.put(ContextKey.VerifiedPhoneNumber, '+14155550123');
  await press('Find friends');
  await press('Change permissions');
  leaveApp();
  await returnToApp(5000);
  // Nothing was allowed during the first absence, so the return leaves the page in place.
  expect(screen.getByText("We can't access your contacts")).toBeOnTheScreen();

  leaveApp();
  setContactsPermission('granted');
  // Being offline at the moment of return must not keep the settings page open; the sync finishes
  // after the connection is back.
  backend.online = false;
  await returnToApp(5000);
  await pass(900);
  expect(screen.queryByText("We can't access your contacts")).toBeNull();
  backend.online = true;
  await pass(5000);
  expect(screen.getByText('We found 5 of your friends')).toBeOnTheScreen();
});

it('counts one view of the settings page for each return to it', async () => {
  const analytics = recordAnalytics();
  await openInFirstRun('contactsPermissionRequired', { user: people.maya });
  sendFocus('first-run', true);
  // The focus event after mounting adds no second view; only losing the focus and regaining it
  // does, which makes 2 below.
  expect(analytics.names).toEqual(['ContactsPermissionRequired']);
  sendFocus('first-run', false);
  sendFocus('first-run', true);
  expect(analytics.names).toHaveLength(2);
});
