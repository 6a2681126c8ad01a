/*
 * Picks the card that fits a profile and wraps it in the animation for its dismissal. Both kinds
 * of card get the same animated handler in place of the parent's `onDismiss`, whose result tells
 * the animation whether the card is really gone. The choice uses `instanceof`, so profiles must be
 * built with their DTO classes; a plain object with the same fields would leave the wrapper empty.
 */
import { FriendCard } from 'attendee-social-graph';
import { Animated } from 'react-native';
import { type FeedProfile, FriendProfileDTO, OrganizerProfileDTO } from '../model/profiles';
import { OrganizerCard } from '../organizers/OrganizerCard';
import { useAnimatedDismiss } from './useAnimatedDismiss';

interface Props {
  profile: FeedProfile;
  isAuthenticated: boolean;
  /** Resolves to whether the card is gone. */
  onDismiss: (id: string) => Promise<boolean>;
  onAcceptFollowRequest: (id: string) => void;
  onAcceptFailed: () => void;
  toFollowingsScreen: () => void;
  toFollowersScreen: () => void;
}

/**
 * The friend card wants a handler for a follow, but the carousel has nothing to do then.
 */
const NOOP = () => {};

export function AnimatedDismissCard({ profile, isAuthenticated, onDismiss, ...actions }: Props) {
  const { translateY, opacity, handleAnimatedDismiss } = useAnimatedDismiss({ onDismiss });
  return (
    // A row, so that every card stretches to the carousel's height.
    <Animated.View style={{ flexDirection: 'row', opacity, transform: [{ translateY }] }}>
      {profile instanceof OrganizerProfileDTO && (
        <OrganizerCard
          organizer={profile}
          isAuthenticated={isAuthenticated}
          onDismiss={handleAnimatedDismiss}
        />
      )}
      {profile instanceof FriendProfileDTO && (
        <FriendCard
          friend={profile}
          onFollow={NOOP}
          onAcceptFollowRequest={actions.onAcceptFollowRequest}
          onAcceptFailed={actions.onAcceptFailed}
          onDismiss={handleAnimatedDismiss}
          onReviewFollow={actions.toFollowingsScreen}
          onReviewAcceptedFollow={actions.toFollowersScreen}
        />
      )}
    </Animated.View>
  );
}
