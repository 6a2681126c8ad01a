import { accountQueryClient, Logger, storage, useMixedLinkTo, useSession, useT } from 'attendee-common';
import { useEffect, useRef, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import {
  FOLLOWER_REQUEST_COUNT_KEY,
  FOLLOWER_REQUEST_HIDDEN_COUNT_KEY,
} from '../data/relationships/followerCounters';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';
import { TTI_TRACES } from '../telemetry/traces';
import { useDevTracing } from '../telemetry/useDevTracing';
import { InlineAlert } from './InlineAlert';
import { type NewFollowers, useNewFollowers } from './useNewFollowers';

interface NewFollowerAlertProps {
  style?: StyleProp<ViewStyle>;
  /** Says when the alert may come if it wasn't there at first. Pass a function that keeps its identity. */
  whenLate?: (show: () => void) => void;
  /** An alert stands there already, so that this one moves nothing. */
  isPlaceTaken?: boolean;
}

const SHOWN = ['newFollowerAlertShown'];
// The cache would forget it after five minutes, although the alert still stands there.
accountQueryClient.setQueryDefaults(SHOWN, { gcTime: Infinity });

/** Whether the user has had the alert before their eyes since they signed in, and has not closed it. */
export const isNewFollowerAlertShown = () => accountQueryClient.getQueryData<boolean>(SHOWN) === true;

/** Tells the user that follow requests they haven't seen are waiting. */
export function NewFollowerAlert(props: NewFollowerAlertProps) {
  return <Alert key={useSession()} {...props} />;
}

function Alert({ style, whenLate, isPlaceTaken }: NewFollowerAlertProps) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const requests = useNewFollowers(whenLate, isPlaceTaken);
  const [isShown, setIsShown] = useState(isNewFollowerAlertShown);
  const wasShown = useRef(isShown);
  const { start, stopIfNeeded, abandonIfNeeded, stopStartup } = useDevTracing({
    traceInfo: TTI_TRACES.NEW_FOLLOWER_ALERT,
  });

  useEffect(() => {
    start();
  }, [start]);

  useEffect(() => {
    let isCurrent = true;
    shouldShow(requests).then(
      shows => {
        if (!isCurrent) return;
        setIsShown(shows);
        if (shows) {
          stopIfNeeded();
          stopStartup();
        } else {
          abandonIfNeeded();
        }
      },
      error => Logger.log('Logger', 'Error reading the hidden follow request count', error),
    );
    return () => {
      isCurrent = false;
    };
  }, [requests, stopIfNeeded, abandonIfNeeded, stopStartup]);

  useEffect(() => {
    if (isShown && !wasShown.current) trackEvent({ action: HEAP_EVENTS.NEW_FOLLOWER_BANNER_SHOWN });
    wasShown.current = isShown;
    accountQueryClient.setQueryData(SHOWN, isShown);
  }, [isShown]);

  function openFollowers() {
    linkTo('/profile/followers');
    trackEvent({ action: HEAP_EVENTS.NEW_FOLLOWER_BANNER_CLICKED });
  }

  async function close() {
    await storage
      .setForSession(FOLLOWER_REQUEST_HIDDEN_COUNT_KEY, String(requests.requestCount))
      .catch(error => Logger.log('Logger', 'Error storing the hidden follow request count', error));
    setIsShown(false);
    trackEvent({ action: HEAP_EVENTS.NEW_FOLLOWER_BANNER_CLOSED });
  }

  if (!isShown) return null;
  return (
    <InlineAlert
      variant="opportunity"
      title={t("Somebody's popular")}
      description={t('New friend requests just in.')}
      actionText={t("Let's go")}
      actionHandler={openFollowers}
      onCloseHandler={close}
      style={style}
    />
  );
}

/** Compares with both stored counts: a late alert shows long after the requests were counted. */
async function shouldShow({ hasNewFollowers, requestCount }: NewFollowers) {
  if (!hasNewFollowers) return false;
  const known = await storage.multiGet([FOLLOWER_REQUEST_COUNT_KEY, FOLLOWER_REQUEST_HIDDEN_COUNT_KEY]);
  return known.every(([, count]) => requestCount > (Number(count) || 0));
}
