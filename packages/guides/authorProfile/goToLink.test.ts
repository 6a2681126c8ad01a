/*
 * Covers the ways a link can fail to open: a scheme that isn't allowed, a URL the phone can't
 * handle and a check that rejects. Each has to end in an alert with openURL untouched.
 */
import { t } from 'attendee-common';
import { Alert, Linking } from 'react-native';
import { goToLink } from './goToLink';

const WEB = 'https://x.example/nora';

// In the tel case canOpenURL answers true, so the refusal can only come from the scheme check.
it.each([
  ['tel:+1900555', async () => true, ['Url is not valid, cannot open: tel:+1900555']],
  [WEB, async () => false, [`Url is not valid, cannot open: ${WEB}`]],
  [WEB, () => Promise.reject(new Error('No')), ['An error occurred', `Could not open the URL: ${WEB}`]],
])('shows an alert in place of %s (%#)', async (url, canOpen, texts) => {
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(canOpen);
  const openURL = jest.spyOn(Linking, 'openURL');
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await goToLink(url, t);
  expect(alert).toHaveBeenLastCalledWith(...texts);
  expect(openURL).not.toHaveBeenCalled();
});
