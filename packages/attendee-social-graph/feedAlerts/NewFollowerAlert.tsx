import { accountQueryClient, useMixedLinkTo, useT } from 'attendee-common';
import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { closeRequests } from '../data/relationships/followRequests';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';
import { TTI_TRACES } from '../telemetry/traces';
import { useDevTracing } from '../telemetry/useDevTracing';
import { InlineAlert } from './InlineAlert';
import { useNewFollowers } from './useNewFollowers';

export interface NewFollowerAlertProps {
  style?: StyleProp<ViewStyle>;
  /** Calls `show` when an alert may appear that wasn't there at first. Pass a function that keeps its identity. */
  whenLate?: (show: () => void) => void;
}

/** Tells the user that follow requests they haven't seen are waiting. */
export function NewFollowerAlert({ style, whenLate = atOnce }: NewFollowerAlertProps) {
  const t = useT();
  const linkTo = useMixedLinkTo();
  const { hasNewFollowers, requestCount } = useNewFollowers();
  // What is known by now comes with the feed. Later news would push it down, and wait.
  const [mayShow, setMayShow] = useState(hasNewFollowers);
  const isShown = hasNewFollowers && mayShow;
  const { start, stopIfNeeded, abandonIfNeeded, stopStartup } = useDevTracing({
    traceInfo: TTI_TRACES.NEW_FOLLOWER_ALERT,
  });

  useEffect(() => {
    if (!hasNewFollowers) return undefined;
    let isCurrent = true;
    whenLate(() => {
      if (isCurrent) setMayShow(true);
    });
    return () => {
      isCurrent = false;
      setMayShow(false);
    };
  }, [hasNewFollowers, whenLate]);

  useEffect(() => {
    start();
  }, [start]);

  useEffect(() => {
    if (isShown) {
      stopIfNeeded();
      stopStartup();
    } else {
      abandonIfNeeded();
    }
  }, [isShown, stopIfNeeded, abandonIfNeeded, stopStartup]);

  useEffect(() => {
    if (isShown && !accountQueryClient.getQueryData(REPORTED)) {
      trackEvent({ action: HEAP_EVENTS.NEW_FOLLOWER_BANNER_SHOWN });
    }
    accountQueryClient.setQueryData(REPORTED, isShown);
  }, [isShown]);

  function openFollowers() {
    linkTo('/profile/followers');
    trackEvent({ action: HEAP_EVENTS.NEW_FOLLOWER_BANNER_CLICKED });
  }

  async function close() {
    await closeRequests(requestCount);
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

const atOnce = (show: () => void) => show();

/** Whether the alert on the screen has been tracked. The feed mounts it again once it has loaded. */
const REPORTED = ['newFollowerAlertReported'];
accountQueryClient.setQueryDefaults(REPORTED, { gcTime: Infinity });
