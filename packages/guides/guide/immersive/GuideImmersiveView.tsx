/*
 * Lays out the dark full-screen view of a guide: a header and, below it, a feed whose pages fill
 * the rest of the frame. The header, or its skeleton while loading, reports its height through
 * setHeaderHeight, and from that follows the page size handed to the feed. What the feed needs
 * beyond this passes through in the rest props.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import type { DisplayGuide } from '../../data/model/Guide';
import { Colors } from '../../styles/Colors';
import { trackScreenView } from '../../telemetry/analytics';
import { HEAP_SCREENS } from '../../telemetry/heapEvents';
import { traceGuideImmersiveView } from '../../telemetry/traces';
import { useViewTrace } from '../../telemetry/useViewTrace';
import { Mode, StatusBarSettings } from '../StatusBarSettings';
import type { EventPageActions } from './eventPage/GuideEventComponent';
import { GuideImmersiveEventSkeleton } from './eventPage/GuideImmersiveEventSkeleton';
import { GuideEventFeed } from './feed/GuideEventFeed';
import { GuideImmersiveViewTestId } from './GuideImmersiveViewTestId';
import { GuideHeader } from './header/GuideHeader';
import { GuideHeaderSkeleton } from './header/GuideHeaderSkeleton';

/**
 * onOpenSocialSheet is left out because the view supplies it to the feed itself.
 */
export interface GuideImmersiveViewProps extends Omit<EventPageActions, 'onOpenSocialSheet'> {
  guide?: DisplayGuide;
  pending: boolean;
  isMuted: boolean;
  userFirstLaunch: boolean;
  onBack: () => void;
  onSaveGuide: () => void;
  onShareGuide: () => void;
  onOpenProfile: () => void;
}

export function GuideImmersiveView({
  guide,
  pending,
  onBack,
  onSaveGuide,
  onShareGuide,
  onOpenProfile,
  ...feed
}: GuideImmersiveViewProps) {
  const frame = useSafeAreaFrame();
  const insets = useSafeAreaInsets();
  // Shared by the skeleton and the real header, so the last reported height holds when one
  // replaces the other.
  const [headerHeight, setHeaderHeight] = useState(0);
  // With a frame of 844, an inset of 47 and a header of 64, a page is 844 - 64 - 47 = 733 high.
  // Until a header reports, its height counts as 0, so pages start taller and are resized.
  const dimensions = { width: frame.width, height: frame.height - headerHeight - insets.top };

  useViewTrace(traceGuideImmersiveView);
  // Reported once on mounting, even while the guide still loads, and not again when it arrives.
  useEffect(() => {
    trackScreenView({ screen: HEAP_SCREENS.IMMERSIVE_VIEW });
  }, []);

  // The top padding is the same inset that dimensions subtracts, so change both together or the
  // pages no longer fit. A guide can be present while pending is still true; the skeletons stay
  // until both conditions are met.
  return (
    <View testID={GuideImmersiveViewTestId.Jubrel.Root} style={[styles.root, { paddingTop: insets.top }]}>
      <StatusBarSettings mode={Mode.Dark} />
      {guide && !pending ? (
        <>
          <GuideHeader
            name={guide.name}
            owner={guide.owner}
            isFollowed={guide.userIsFollowing}
            coverImageUrl={guide.coverImage.mediaUrl}
            onBack={onBack}
            onSaveGuide={onSaveGuide}
            onShareGuide={onShareGuide}
            onOpenProfile={onOpenProfile}
            setHeaderHeight={setHeaderHeight}
          />
          <GuideEventFeed
            {...feed}
            events={guide.events}
            dimensions={dimensions}
            onOpenSocialSheet={doNothing}
          />
        </>
      ) : (
        <>
          <GuideHeaderSkeleton width={dimensions.width} onBack={onBack} setHeaderHeight={setHeaderHeight} />
          <GuideImmersiveEventSkeleton {...dimensions} />
        </>
      )}
    </View>
  );
}

/** Guides have no sheet that lists the friends going. */
function doNothing() {}

const styles = StyleSheet.create({
  root: { flex: 1, overflow: 'hidden', backgroundColor: Colors.Background.Dark },
});
