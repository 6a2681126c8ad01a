/*
 * Draws the button that accepts a follow request or sends one, and shows the outcome before the
 * server has answered. What a press sets is kept outside the component, in a weak map keyed by the
 * friend record, and a change there makes the mounted buttons read their type again. After a
 * success the lists are invalidated, the parent's handler is called and a toast appears. After a
 * failure an error toast appears and the earlier type can come back, but a change of account ends
 * the press without either.
 */
import {
  AccountChangedError,
  ChangeShield,
  Listeners,
  Logger,
  useOneAtATime,
  useT,
  whileSameAccount,
} from 'attendee-common';
import { Button, ButtonIcon, ButtonText, CheckIcon } from 'pellucine';
import { useSyncExternalStore } from 'react';
import { RelationshipType } from '../data/client/Relationship';
import { SocialGraphHttpClient } from '../data/client/SocialGraphHttpClient';
import { markAccepted } from '../data/relationships/acceptedRequests';
import type { FriendListItem } from '../data/relationships/FriendListItem';
import { invalidateLists } from '../data/relationships/friendLists';
import { socialGraphQueryClient } from '../data/socialGraphQueryClient';
import { useToastNotification } from '../toasts/useToastNotification';
import { FollowButtonType, getFollowButtonText, getInitialFollowButtonType } from './FollowButtonType';
import { trackAcceptClick, trackFollowBackClick, trackFollowClick } from './trackFollowClick';

export interface FollowButtonProps {
  /** A new record replaces the state that a press has set, so keep its identity while nothing changes. */
  friend: FriendListItem;
  /**
   * Called once the server has taken the request, not at the press.
   */
  onFollow: (id: string) => void;
  onAcceptFollowRequest: (id: string) => void;
  /** The request may have been withdrawn. */
  onAcceptFailed: () => void;
  /**
   * Run from the toast that follows a success, as its review action.
   */
  onReviewFollow: () => void;
  onReviewAcceptedFollow: () => void;
  isAuthenticated: boolean;
}

export function FollowButton({
  friend,
  onFollow,
  onAcceptFollowRequest,
  onAcceptFailed,
  onReviewFollow,
  onReviewAcceptedFollow,
  isAuthenticated,
}: FollowButtonProps) {
  const t = useT();
  const { showToast } = useToastNotification();
  // The snapshot is a plain number, so a press on another card notifies this button without
  // rendering it again.
  const type = useSyncExternalStore(presses.subscribe, () => typeOf(friend));
  const { id, name, profilePictureUrl, relationship } = friend;

  function notify(message: string, review?: () => void) {
    showToast({ message, name, profilePictureUrl, showAvatar: true, review });
  }

  const [accept] = useOneAtATime(async () => {
    trackAcceptClick();
    const isFollowed = relationship.out?.type === RelationshipType.FOLLOW;
    // An outgoing follow counts even while it is pending, since there is nothing left to send: the
    // button then shows "Request accepted" instead of "Follow back".
    setTypeOf(friend, isFollowed ? FollowButtonType.REQUEST_ACCEPTED : FollowButtonType.FOLLOW_BACK);
    try {
      // The toasts name this user's people, so the next user must not get them.
      await whileSameAccount(SocialGraphHttpClient.acceptFollow(id));
      markAccepted(friend);
      invalidateLists(socialGraphQueryClient);
      onAcceptFollowRequest(id);
      notify(t('{name} now follows you.', { name }), onReviewAcceptedFollow);
    } catch (error) {
      if (error instanceof AccountChangedError) return;
      Logger.log('Logger', 'Error accepting follow request', error);
      // Here type is still the one from before the press, so "Accept" returns even if "Follow
      // back" has been pressed meanwhile. If that request fails later, it finds this type instead
      // of REQUEST_SENT and leaves it alone.
      setTypeOf(friend, type);
      onAcceptFailed();
      notify(t('Error accepting request from {name}. Please try again', { name }));
    }
  }, id);

  const [follow] = useOneAtATime(async () => {
    if (type === FollowButtonType.FOLLOW_BACK) trackFollowBackClick();
    else trackFollowClick(isAuthenticated);
    setTypeOf(friend, FollowButtonType.REQUEST_SENT);
    try {
      await whileSameAccount(SocialGraphHttpClient.requestFollow(id));
      invalidateLists(socialGraphQueryClient);
      onFollow(id);
      notify(t('Request sent'), onReviewFollow);
    } catch (error) {
      if (error instanceof AccountChangedError) return;
      Logger.log('Logger', 'Error sending follow request', error);
      // "Accept" may have failed before, and shows again.
      if (typeOf(friend) === FollowButtonType.REQUEST_SENT) setTypeOf(friend, type);
      notify(t('Error sending request. Please try again.'));
    }
  }, id);

  const text = getFollowButtonText(type, t);
  const accepts = type === FollowButtonType.ACCEPT_FOLLOW_REQUEST;
  // The other three types, FOLLOWING, REQUEST_ACCEPTED and REQUEST_SENT, have nothing to press and
  // get the disabled button.
  const follows = type === FollowButtonType.FOLLOW || type === FollowButtonType.FOLLOW_BACK;
  return (
    // "Accept" turns into "Follow back" at once.
    <ChangeShield items={[type]}>
      {accepts || follows ? (
        <Button
          testID="follow-button"
          size="sm"
          w="100%"
          accessibilityLabel={`${text}, ${name}`}
          onPress={accepts ? accept : follow}
        >
          <ButtonText>{text}</ButtonText>
        </Button>
      ) : (
        <DisabledFollowButton text={text} name={name} />
      )}
    </ChangeShield>
  );
}

function DisabledFollowButton({ text, name }: { text: string; name: string }) {
  return (
    <Button
      testID="disabled-follow-button"
      size="sm"
      variant="link"
      isDisabled
      gap="$1"
      maxWidth="100%"
      accessibilityLabel={`${text}, ${name}`}
    >
      <ButtonText flexShrink={1}>{text}</ButtonText>
      <ButtonIcon as={CheckIcon} />
    </Button>
  );
}

/** What a press has set. A list may mount a card anew for the same record, but a new record brings its own state. */
const pressed = new WeakMap<FriendListItem, FollowButtonType>();
const presses = new Listeners();

/**
 * The operator must let a stored 0 through, because that is ACCEPT_FOLLOW_REQUEST and not a
 * missing entry.
 */
const typeOf = (friend: FriendListItem) => pressed.get(friend) ?? getInitialFollowButtonType(friend);

/**
 * The map is written first, because listeners read the type again when they are notified. The
 * entry belongs to this record object, so another record with the same id isn't affected.
 */
function setTypeOf(friend: FriendListItem, type: FollowButtonType) {
  pressed.set(friend, type);
  presses.notify();
}
