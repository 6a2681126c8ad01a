/*
 * Invites a user who shares only some contacts to add more, whenever the provider's context says
 * so. Tapping it leaves a mark in storage and opens the system's settings; the provider looks for
 * that mark when the user returns, and uploads the contacts if access has become full. Closing is
 * passed on to the provider, which remembers it.
 */
import { useFocusEffect } from '@react-navigation/native';
import { fireAndForget, permissions, usePressGuard, useT } from 'attendee-common';
import { useCallback } from 'react';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { InlineAlert } from '../../feedAlerts/InlineAlert';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { listStyles } from '../list/listStyles';
import { useLimitedAccessBannerContext } from './LimitedAccessBannerProvider';

export function LimitedAccessBanner() {
  const t = useT();
  const { isVisible, onClose } = useLimitedAccessBannerContext();
  const add = usePressGuard(addContacts);

  // A new identity runs the effect again, which is wanted only when the banner appears.
  useFocusEffect(
    useCallback(() => {
      // Runs on each focus as well, so coming back to the screen counts as another showing.
      if (isVisible) trackEvent({ action: HEAP_EVENTS.LIMITED_ACCESS_BANNER_SHOWN });
    }, [isVisible]),
  );

  function close() {
    trackEvent({ action: HEAP_EVENTS.LIMITED_ACCESS_BANNER_CLOSED });
    onClose();
  }

  // Must stay below the hooks, which have to run in the same order whether or not the banner is
  // visible.
  if (!isVisible) return null;
  return (
    <InlineAlert
      title={t('More friends could be waiting')}
      description={t('Add more contacts to see who else is on Quorvia')}
      actionText={t('Add')}
      actionHandler={add}
      onCloseHandler={close}
      fullyTappable
      style={listStyles.alert}
    />
  );
}

/**
 * Outside the component, since it needs nothing from a render and so keeps one identity.
 */
async function addContacts() {
  trackEvent({ action: HEAP_EVENTS.LIMITED_ACCESS_BANNER_CLICKED });
  // Stored first: iOS ends the app when its contacts permission changes.
  await fireAndForget('Error storing the wait for full access', () =>
    StorageContext.put(ContextKey.WaitingForFullContactsAccess, 'true'),
  );
  await fireAndForget('Error opening the settings', () => permissions.openSettings());
}
