import { Logger, storage } from 'attendee-common';
import { StorageKeys } from '../../config/StorageKeys';

/** Has the home screen fetch the suggested people again when the user comes back to it. */
export function requestPeopleRefresh() {
  storage
    .set(StorageKeys.PEOPLE_YOU_MAY_KNOWN_PENDING_REFRESH, 'true')
    .catch(error => Logger.log('Error marking the suggestions for a refresh', error));
}
