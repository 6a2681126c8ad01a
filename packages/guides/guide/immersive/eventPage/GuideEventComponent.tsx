/*
 * Lays out one event page: the cover behind, and at the bottom the urgency signal, details, action
 * buttons, friends and footer. Size, index, mute and active state come from the feed; the page
 * keeps no state of its own. It binds its event to the callbacks, so that most of its children can
 * call them without arguments.
 */
import { FixedFooter } from 'attendee-common';
import { HStack, Pressable, VStack } from 'pellucine';
import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AvatarCollection } from '../../../avatars/AvatarCollection';
import { CoverMediaType } from '../../../data/model/constants';
import type { GuideProfile } from '../../../data/model/Guide';
import { getStatus } from '../../../data/model/getStatus';
import type { ImmersiveEvent } from '../../../eventTexts/ImmersiveEventAdapter';
import { Spacing } from '../../../styles/Spacing';
import { trackScreenView } from '../../../telemetry/analytics';
import { HEAP_SCREENS } from '../../../telemetry/heapEvents';
import { UrgencySignal } from '../../../urgencySignal/UrgencySignal';
import { GuideImmersiveViewTestId } from '../GuideImmersiveViewTestId';
import { ActionButtons } from './ActionButtons';
import { BackgroundMedia } from './BackgroundMedia';
import { Details } from './Details';
import { Footer } from './Footer';

/**
 * The callbacks that the feed hands through to its pages. Like and share get the whole event,
 * reserve and learn more just its id, and the others concern no single event.
 */
export interface EventPageActions {
  onLikeEvent: (event: ImmersiveEvent) => void;
  onShareEvent: (event: ImmersiveEvent) => void;
  onMute: () => void;
  onReserve: (eventId: string) => void;
  onLearnMore: (eventId: string) => void;
  onOpenSocialSheet: () => void;
}

interface Props extends EventPageActions {
  width: number;
  height: number;
  event: ImmersiveEvent;
  isMuted: boolean;
  /**
   * Serves only to number the test ids here; the feed does the positioning.
   */
  pageIndex: number;
  /**
   * Passed on to the cover, which pauses and silences its video when this is false.
   */
  isActive: boolean;
}

/** Memoised, so that turning a page renders only the two pages concerned. */
export const GuideEventComponent = memo(function EventPage({
  width,
  height,
  event,
  isMuted,
  pageIndex,
  isActive,
  onLikeEvent,
  onShareEvent,
  onMute,
  onReserve,
  onLearnMore,
  onOpenSocialSheet,
}: Props) {
  // The bottom inset becomes padding inside the given height, so the footer keeps clear of the
  // system's bottom bar while the page stays as high as its neighbours.
  const insets = useSafeAreaInsets();
  const { eventId, coverMedia, friendsGoing } = event;
  const testIds = GuideImmersiveViewTestId.Indexed(pageIndex).Event;
  // A falsy status leaves the urgency signal out.
  const status = getStatus(event.statuses);

  // Depends on the id alone, so a like, or a new object for the same event, sends no further
  // screen view.
  useEffect(() => {
    trackScreenView({ screen: HEAP_SCREENS.IMMERSIVE_EVENT, customDimensions: { eventId } });
  }, [eventId]);

  // The cover comes first and is positioned absolutely, so that the content rendered after it lies
  // on top. Its key remounts it for a new url, which gives it a fresh player ref and runs its play
  // or pause effect again.
  return (
    <View style={[styles.page, { width, height, paddingBottom: insets.bottom }]}>
      <BackgroundMedia
        // A player that gets another video starts it unasked.
        key={coverMedia.mediaUrl}
        testId={testIds.Background}
        mediaUrl={coverMedia.mediaUrl}
        type={coverMedia.type}
        width={width}
        height={height}
        isMuted={isMuted}
        isActive={isActive}
      />
      <VStack space="2xl">
        <HStack alignItems="flex-end" space="lg">
          <VStack flex={1} space="md">
            {status && (
              <HStack overflow="hidden">
                <UrgencySignal status={status} fontSize={9} testID={testIds.UrgencySignal} />
              </HStack>
            )}
            <Details
              testIds={testIds}
              name={event.name}
              infoSummary={event.infoSummary}
              price={event.price}
            />
          </VStack>
          <VStack flexShrink={0} alignItems="flex-end" rowGap="$8">
            <ActionButtons
              testIds={testIds}
              isLiked={Boolean(event.isLiked)}
              isMuted={isMuted}
              showMute={coverMedia.type === CoverMediaType.VIDEO}
              onLike={() => onLikeEvent(event)}
              onShare={() => onShareEvent(event)}
              onMute={onMute}
            />
            {friendsGoing && friendsGoing.length > 0 && (
              <FriendsGoing friends={friendsGoing} onOpenSocialSheet={onOpenSocialSheet} />
            )}
          </VStack>
        </HStack>
        <FixedFooter style={styles.footer}>
          <Footer
            testIds={testIds}
            event={event}
            onReserve={() => onReserve(eventId)}
            onLearnMore={() => onLearnMore(eventId)}
          />
        </FixedFooter>
      </VStack>
    </View>
  );
});

interface FriendsGoingProps {
  friends: readonly GuideProfile[];
  onOpenSocialSheet: () => void;
}

/**
 * The label lists the friends' names. A missing or empty name turns into an empty array, which
 * flatMap drops, so Ann, no name and Bo give "Ann, Bo" without a stray comma.
 */
function FriendsGoing({ friends, onOpenSocialSheet }: FriendsGoingProps) {
  return (
    <Pressable
      testID="friends-button"
      accessibilityRole="button"
      accessibilityLabel={friends.flatMap(({ displayName }) => displayName || []).join(', ')}
      flexDirection="row"
      onPress={onOpenSocialSheet}
    >
      <AvatarCollection users={friends} size="sm" />
    </Pressable>
  );
}

/**
 * The side padding moves only the content: the cover is absolute and still reaches the page's
 * edges.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'flex-end', paddingHorizontal: Spacing.lg },
  footer: { paddingBottom: Spacing.lg },
});
