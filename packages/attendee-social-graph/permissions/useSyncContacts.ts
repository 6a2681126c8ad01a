import {
  getFeatureFlag,
  Logger,
  type PermissionStatus,
  storage,
  useIsCurrentScreen,
  useMixedLinkTo,
  useOneAtATime,
  useStableCallback,
} from 'attendee-common';
import { useState } from 'react';
import { DeviceContacts } from '../contactSync/DeviceContacts';
import { SyncSession } from '../contactSync/SyncSession';
import { agreeToSync, hasAgreedToSync } from '../contactSync/syncConsent';
import { writeInBackground } from '../contactSync/writeInBackground';
import { Routes } from '../Routes';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';
import { VIEWS } from '../telemetry/views';
import { isPhoneNumberVerified } from './isPhoneNumberVerified';
import { OnboardingDisplayType } from './OnboardingDisplayType';
import { broadcastContactsPermissionNotGranted } from './onboardingBroadcasts';
import {
  SOCIAL_GRAPH_FEATURE_LIMITED_CONTACT_ACCESS_FF,
  SOCIAL_GRAPH_ONBOARDING_COMPLETED,
} from './onboardingKeys';

interface SyncContactsOptions {
  /** Whether the previous step has just verified the number. */
  phoneNumberVerified?: boolean;
  displayType?: OnboardingDisplayType;
}

/** Leads a user who agreed to share contacts through phone verification and the permission to the sync. */
export function useSyncContacts({ phoneNumberVerified = false, displayType }: SyncContactsOptions = {}) {
  const linkTo = useMixedLinkTo();
  // Kept as a promise: a page that asks as it opens would otherwise decide before the flag has arrived.
  const [limitedAccessFlag] = useState(() =>
    getFeatureFlag(SOCIAL_GRAPH_FEATURE_LIMITED_CONTACT_ACCESS_FF, false),
  );
  const isCurrentScreen = useIsCurrentScreen();

  const explainsLimitedAccess = async () =>
    displayType === OnboardingDisplayType.PROFILE && limitedAccessFlag;

  const [goOn, isGoingOn] = useOneAtATime(() =>
    findNextRoute(phoneNumberVerified, explainsLimitedAccess, isCurrentScreen).then(
      route => route && isCurrentScreen() && linkTo(`/${route}`),
    ),
  );

  // A page runs this from an effect when it opens; a new identity would ask for the permission again.
  const checkPhoneNumberAndSyncContacts = useStableCallback(() => {
    hasAgreedToSync().then(
      hasAgreed => hasAgreed && goOn(),
      error => Logger.log('Logger', 'Error reading the consent to the contact sync', error),
    );
  });

  const syncContactsButtonHandler = useStableCallback(() => {
    agreeToSync();
    trackEvent({
      action: HEAP_EVENTS.SYNC_CONTACTS_BUTTON_CLICKED,
      params: { Screen: VIEWS.ONBOARDING_SYNC_CONTACTS },
    });
    goOn();
  });

  return { syncContactsButtonHandler, checkPhoneNumberAndSyncContacts, isGoingOn };
}

async function findNextRoute(
  phoneNumberVerified: boolean,
  explainsLimitedAccess: () => Promise<boolean>,
  isCurrentScreen: () => boolean,
) {
  // The loading page uploads at once, so only the user who agreed may be led there.
  const session = new SyncSession();
  // Not for any other value: a link can open the page with a text here.
  const hasJustVerified = phoneNumberVerified === true;
  const isVerified = hasJustVerified || (await session.guard(isPhoneNumberVerified()));
  if (!isVerified) return Routes.addPhoneNumber;
  if (!isCurrentScreen()) return undefined;

  const justVerified = { phone_number_just_verified: String(hasJustVerified) };
  trackEvent({
    action: HEAP_EVENTS.REQUEST_SYNC_CONTACTS,
    params: { Screen: VIEWS.ONBOARDING_SYNC_CONTACTS, ...justVerified },
  });
  const status = await session.guard(requestContactPermissions());
  const hasAccess = status === 'granted' || status === 'limited';
  writeInBackground(storage.set(SOCIAL_GRAPH_ONBOARDING_COMPLETED, 'true'));
  trackEvent({
    action: HEAP_EVENTS.REQUEST_SYNC_CONTACTS_PERMISSION,
    params: { submission: String(hasAccess), ...justVerified },
  });

  if (status === 'limited' && (await session.guard(explainsLimitedAccess())))
    return Routes.limitedContactsPermission;
  if (hasAccess) return Routes.loadContacts;
  broadcastContactsPermissionNotGranted();
  return Routes.contactsPermissionRequired;
}

/** Asks for the permission, and resolves to the status that the system reports afterwards. */
async function requestContactPermissions(): Promise<PermissionStatus> {
  await DeviceContacts.requestAccess();
  return DeviceContacts.checkPermissionStatus();
}
