/*
 * Shows one guide either as a list or as full-screen event pages, and owns what must outlast a
 * switch between the two: the guide, the mute state, saving, sharing and navigation. The guide id
 * from the route goes to useGuide, and the result reaches the mounted view through one set of
 * shared props. Loading lasts until both the guide and the ids of the followed guides are settled.
 * A failure with no guide to show, or an auth error while saving, leads to the error screen.
 */
import {
  isPendingStatus,
  Status,
  useCloseScreen,
  useContentMoved,
  useMixedLinkTo,
  useStableCallback,
} from 'attendee-common';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isFirstLaunch } from '../data/useCases/isFirstLaunch';
import type { GuidesScreenProps } from '../GuidesRoutes';
import { useFollowingGuideIds } from '../saved/useFollowingGuideIds';
import { showErrorInstead } from '../showErrorInstead';
import { Colors } from '../styles/Colors';
import { trackEvent, trackScreenView } from '../telemetry/analytics';
import { GuidesLogger } from '../telemetry/GuidesLogger';
import { guideParams } from '../telemetry/guideParams';
import { HEAP_EVENTS, HEAP_SCREENS } from '../telemetry/heapEvents';
import { GuideView, transitionToNextGuideView } from './GuideView';
import { GuideImmersiveView } from './immersive/GuideImmersiveView';
import { GuideListView } from './list/GuideListView';
import { openAsAffiliate } from './openAsAffiliate';
import { useGuide } from './useGuide';
import { useLoadTraces } from './useLoadTraces';
import { useSaving } from './useSaving';
import { useSharing } from './useSharing';

export function GuideScreen(props: GuidesScreenProps<'Guide'>) {
  // The host can mount the root without a guide; that ends on the error screen.
  const { guideId = '', initialView } = props.route.params ?? {};
  const closeScreen = useCloseScreen();
  const linkTo = useMixedLinkTo();
  const contentMoved = useContentMoved();
  // An empty initialView falls back to the list too, which a destructuring default would not do.
  const [pageArea, setPageArea] = useState(initialView || GuideView.List);
  const [isMuted, setIsMuted] = useState(true);
  const [userFirstLaunch, setUserFirstLaunch] = useState(false);
  const [isSignInUnknown, setSignInUnknown] = useState(false);
  // Goes from false to true once and never back, so a later reload of the ids cannot bring the
  // loading state back.
  const [areFollowedIdsSettled, setFollowedIdsSettled] = useState(false);

  // Failed ids are only logged; they never count towards hasFailed, so the guide still opens.
  const followedIds = useFollowingGuideIds(cause =>
    GuidesLogger.warn(`Unable to load Saved Guides IDs: ${cause}`),
  );
  const { guide, status } = useGuide(guideId);
  // A failure settles them, too. A guest's sign-in loads them again, but by then the guide is being read.
  if (!areFollowedIdsSettled && !followedIds.isLoading) setFollowedIdsSettled(true);
  const pending = isPendingStatus(status) || !areFollowedIdsSettled;
  // An error with a guide at hand leaves that guide on screen. An unknown sign-in counts even
  // then.
  const hasFailed = isSignInUnknown || (status === Status.Error && !guide);
  // The guide can fail while the followed ids still load, which keeps pending true; the second
  // condition ends the loading in that case.
  useLoadTraces(pending && !hasFailed);
  const { saveGuide, likeEvent } = useSaving({ guide, pageArea, onAuthError: () => setSignInUnknown(true) });
  // Every row gets it, so a new function would render them all.
  const onLikeEvent = useStableCallback(likeEvent);
  const sharing = useSharing(guide, pageArea);

  // Reads the latest props and params without being a dependency, so the effect below runs for a
  // change of hasFailed alone and new props do not open the error screen again.
  const leaveForError = useEffectEvent(() => showErrorInstead(props, { guide: { guideId, initialView } }));
  useEffect(() => {
    if (hasFailed) leaveForError();
  }, [hasFailed]);

  useEffect(() => {
    const shown = pageArea === GuideView.List ? HEAP_SCREENS.LIST_VIEW : HEAP_SCREENS.IMMERSIVE_EVENT;
    trackScreenView({ screen: HEAP_SCREENS.GUIDE, customDimensions: { pageArea: shown } });
  }, [pageArea]);

  // Until the promise resolves, the views are told that this is not the first launch.
  useEffect(() => {
    isFirstLaunch().then(setUserFirstLaunch);
  }, []);

  function switchView() {
    // Both views have their back button in the same place.
    contentMoved();
    setPageArea(transitionToNextGuideView(pageArea) ?? pageArea);
  }

  // The action names what the press brings about, so a press while muted reports the unmute event.
  // Before the guide has loaded, the spread adds nothing and only pageArea is sent.
  function toggleMute() {
    trackEvent({
      action: isMuted ? HEAP_EVENTS.UNMUTE_IMMERSIVE_EVENT_CLICK : HEAP_EVENTS.MUTE_IMMERSIVE_EVENT_CLICK,
      params: { ...(guide && { jubrelId: guide.guideId, jubrelName: guide.name }), pageArea },
    });
    setIsMuted(!isMuted);
  }

  // The press is tracked even for an owner without a profileId; only the navigation depends on it.
  // Encoding keeps a slash in the id from changing the path.
  function openProfile() {
    if (!guide) return;
    trackEvent({ action: HEAP_EVENTS.VIEW_AUTHOR_CLICK, params: { ...guideParams(guide), pageArea } });
    if (guide.owner.profileId) linkTo(`/guide/profile/${encodeURIComponent(guide.owner.profileId)}`);
  }

  function learnMore(eventId: string) {
    // Dashboards rely on the spelling "evenId".
    trackEvent({ action: HEAP_EVENTS.VIEW_EVENT_CLICK, params: { evenId: eventId } });
    openAsAffiliate(linkTo, '/event', eventId);
  }

  const shared = {
    guide,
    pending,
    onOpenProfile: openProfile,
    onSaveGuide: saveGuide,
    onShareGuide: sharing.shareGuide,
    onLikeEvent,
  };

  // Only the view of the current pageArea is mounted, so state that must survive a switch belongs
  // in this component. Back closes the screen from the list, but from the immersive view it leads
  // to the list, even when the screen was opened there.
  return (
    <View style={styles.screen}>
      {pageArea === GuideView.List && (
        <GuideListView {...shared} onBack={() => closeScreen()} onOpenImmersiveView={switchView} />
      )}
      {pageArea === GuideView.Immersive && (
        <GuideImmersiveView
          {...shared}
          isMuted={isMuted}
          userFirstLaunch={userFirstLaunch}
          onBack={switchView}
          onMute={toggleMute}
          onShareEvent={sharing.shareEvent}
          onReserve={eventId => openAsAffiliate(linkTo, '/checkout', eventId)}
          onLearnMore={learnMore}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.Background.Primary } });
