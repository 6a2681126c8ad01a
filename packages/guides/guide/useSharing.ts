/*
 * Provides the share actions for a guide and its events, both wrapped in a press guard. Links are
 * built from the hosts in state, and `trackResult` reports how the share sheet ended.
 */
import { useFeatureFlag, usePressGuard } from 'attendee-common';
import { settings } from 'attendee-common/settings';
import { useState } from 'react';
import { GetEnvironment } from '../data/environment/GetEnvironment';
import { FeatureFlags } from '../data/model/constants';
import type { Guide } from '../data/model/Guide';
import { useExecuteEffect } from '../data/runtime/useExecuteEffect';
import { type OnShareResult, openShareSheet } from '../data/useCases/openShareSheet';
import { shareGuide } from '../data/useCases/shareGuide';
import type { ImmersiveEvent } from '../eventTexts/ImmersiveEventAdapter';
import { trackEvent } from '../telemetry/analytics';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

export function useSharing(guide: Guide | undefined, pageArea: string) {
  // The hosts from the settings serve until the environment has loaded, so sharing works from the
  // first render.
  const [hosts, setHosts] = useState({
    qvHost: settings.webHosts.prod,
    sharingHostName: settings.appLinkHost,
  });
  const { name: flagKey, defaultValue } = FeatureFlags.enableShareCanonicalUrl;
  const sharesCanonicalUrl = useFeatureFlag({ flagKey, defaultValue });

  useExecuteEffect({ task: () => GetEnvironment, onSuccess: setHosts }, []);

  // A dismissed sheet is not tracked. Otherwise the action decides whether the id and title are
  // reported as a guide's or an event's.
  const trackResult: OnShareResult = (id, title, { dismissedAction }, action) => {
    if (dismissedAction) return;
    const subject =
      action === HEAP_EVENTS.SHARE_GUIDE_CLICK
        ? { jubrelId: id, jubrelName: title }
        : { eventId: id, eventName: title };
    trackEvent({ action, params: { ...subject, pageArea } });
  };

  return {
    shareGuide: usePressGuard(() => {
      // Does nothing while the guide is undefined.
      if (guide) shareGuide(guide, pageArea, hosts.sharingHostName, trackResult, sharesCanonicalUrl);
    }),
    shareEvent: usePressGuard(({ eventId, name, date, location }: ImmersiveEvent) => {
      // The attempt is tracked before the sheet opens, so it counts even if the user dismisses it.
      trackEvent({
        action: HEAP_EVENTS.SHARE_ATTEMPT_CLICK,
        params: { eventId, eventName: name, eventDate: date, eventLocation: location, pageArea },
      });
      // Encoding keeps the id within one path segment: 'a/b' becomes 'a%2Fb'.
      const url = `${hosts.qvHost}/e/${encodeURIComponent(eventId)}`;
      openShareSheet(url, name, eventId, HEAP_EVENTS.SHARE_CLICK, trackResult);
    }),
  };
}
