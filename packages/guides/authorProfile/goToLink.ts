/*
 * Opens a link that passes both checks, and shows an alert when a check fails or something throws.
 */
import { mayOpen, openAddress, type t as translate } from 'attendee-common';
import { Alert, Linking } from 'react-native';

/** Authors write these URLs themselves, so only http and https are opened. */
export async function goToLink(url: string, t: typeof translate) {
  try {
    // mayOpen comes first, so the phone is asked only about URLs it admits. Without the await
    // after return, a rejection from openAddress would bypass the catch below.
    if (mayOpen(url) && (await Linking.canOpenURL(url))) return await openAddress(url);
    Alert.alert(
      t('Url is not valid, cannot open: {url}', {
        url,
        _context: 'Tells the user that the link is not valid',
      }),
    );
  } catch {
    Alert.alert(
      t('An error occurred', { _comment: 'Tells the user that an error occurred' }),
      t('Could not open the URL: {url}', { url, _comment: 'Tells the user that the link cannot be opened' }),
    );
  }
}
