/*
 * Shows a banner while a manual contact sync is in progress or once it has completed, and tells
 * the parent whether a banner is up. The state is read from storage through refreshSyncState, held
 * in useShownState, and copied to the account's query cache, so that a later mount can start with
 * the same banner. When the state changes, a layout effect tracks the event, updates the cache and
 * then reports, in that order. Closing a banner sets the state at once and leaves the storage
 * write to run in the background.
 */
import {
  accountQueryClient,
  Logger,
  useMixedFocusEffect,
  useMixedLinkTo,
  useSession,
  useStableCallback,
  useT,
  useUserReturn,
} from 'attendee-common';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ContactBackgroundSyncState, ContextKey, StorageContext } from '../contactSync/StorageContext';
import { writeInBackground } from '../contactSync/writeInBackground';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';
import { TTI_TRACES } from '../telemetry/traces';
import { useDevTracing } from '../telemetry/useDevTracing';
import { VIEWS } from '../telemetry/views';
import { InlineAlert } from './InlineAlert';
import { refreshSyncState, type ShownSyncState } from './refreshSyncState';

interface SyncingContactsAlertProps {
  style?: StyleProp<ViewStyle>;
  /** First called once the stored state has been read. */
  onVisibilityChange?: (isVisible: boolean) => void;
}

const { VISIBLE, HIDDEN, COMPLETED } = ContactBackgroundSyncState;

/** Tells the user that a manual contact sync is still running, or has finished. */
export function SyncingContactsAlert(props: SyncingContactsAlertProps) {
  // A change of session mounts the alert anew, so the state held for one session isn't carried
  // into the next.
  return <Alert key={useSession()} {...props} />;
}

function Alert({ style, onVisibilityChange }: SyncingContactsAlertProps) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const [state, setState] = useShownState();

  const reportVisibility = useEffectEvent((isVisible: boolean) => onVisibilityChange?.(isVisible));
  // Before the frame that shows the banner, or another alert would stand below it.
  useLayoutEffect(() => {
    // Nothing has been read yet, so the parent isn't told that there is no banner.
    if (state === undefined) return;
    // Compared before the cache is overwritten below. If COMPLETED is already cached when the feed
    // mounts the alert again, the two are equal and the event isn't tracked twice.
    if (state !== getLastSyncBanner()) {
      if (state === COMPLETED) trackEvent({ action: HEAP_EVENTS.CONTACTS_UPDATED_BANNER_SHOWN });
      if (state === VISIBLE) trackEvent({ action: HEAP_EVENTS.SYNC_CONTACTS_BANNER_SHOWN });
    }
    // HIDDEN is stored as null too. It can't be undefined, which setQueryData ignores, so the old
    // banner would stay in the cache.
    accountQueryClient.setQueryData(LAST_BANNER, hasBanner(state) ? state : null);
    reportVisibility(hasBanner(state));
  }, [state]);

  function openSuggestions() {
    writeInBackground(StorageContext.remove(ContextKey.ContactBackgroundSyncStateKey));
    linkTo('/profile/friends?skipToSuggestions=true');
    trackEvent({ action: HEAP_EVENTS.CONTACTS_UPDATED_BANNER_CLICKED });
  }

  function closeCompleted() {
    writeInBackground(StorageContext.remove(ContextKey.ContactBackgroundSyncStateKey));
    setState(null);
    trackEvent({ action: HEAP_EVENTS.CONTACTS_UDPDATED_BANNER_CLOSED });
  }

  // Stores HIDDEN instead of removing the key: refreshSyncState still follows a hidden sync and
  // can turn it into COMPLETED, while a missing key ends its check at once.
  function closeInProgress() {
    writeInBackground(StorageContext.put(ContextKey.ContactBackgroundSyncStateKey, HIDDEN));
    setState(HIDDEN);
    trackEvent({
      action: HEAP_EVENTS.SYNC_CONTACTS_BANNER_CLOSED,
      params: { Screen: VIEWS.ONBOARDING_LOAD_CONTACTS_EXTRA_TIME, Category: 'Onboarding' },
    });
  }

  if (state === COMPLETED) {
    return (
      <InlineAlert
        variant="opportunity"
        title={t('Contacts are uploaded!')}
        description={t('Add your friends and start the fun.')}
        actionText={t("Let's go")}
        actionHandler={openSuggestions}
        onCloseHandler={closeCompleted}
        style={style}
      />
    );
  }
  if (state !== VISIBLE) return null;
  return (
    <InlineAlert
      title={t('Syncing contacts')}
      description={t("We'll let you know when it's time to add friends.")}
      onCloseHandler={closeInProgress}
      style={style}
    />
  );
}

const LAST_BANNER = ['lastSyncBanner'];
// No component observes this entry, so with the default time it would be collected while the feed
// is away.
accountQueryClient.setQueryDefaults(LAST_BANNER, { gcTime: Infinity });

/** The banner that was shown last, unless it has gone since. The feed mounts the alert again once it has loaded. */
export const getLastSyncBanner = () =>
  accountQueryClient.getQueryData<ShownSyncState>(LAST_BANNER) ?? undefined;

/** Refreshed on every focus, and when the user is back; undefined until the first read. */
function useShownState() {
  // Passed as a function, so the cache is read on mount and a remembered banner is there in the
  // first render.
  const [state, setState] = useState<ShownSyncState | undefined>(getLastSyncBanner);
  const { start, stopIfNeeded, abandonIfNeeded, stopStartup } = useDevTracing({
    traceInfo: TTI_TRACES.SYNC_CONTACTS_ALERT,
  });

  useEffect(() => {
    start();
  }, [start]);

  // The state may be set twice in one run, first to what is stored and then to what the sync has
  // settled as. The traces wait for the settled state: a banner stops them, no banner abandons the
  // alert's own.
  const refresh = useStableCallback(() => {
    refreshSyncState(setState).then(
      settled => {
        if (hasBanner(settled)) {
          stopIfNeeded();
          stopStartup();
        } else {
          abandonIfNeeded();
        }
      },
      error => Logger.log('Logger', 'Error checking the contact sync', error),
    );
  });
  useMixedFocusEffect(refresh);
  useUserReturn(refresh);

  return [state, setState] as const;
}

const hasBanner = (state: ShownSyncState) => state === VISIBLE || state === COMPLETED;
