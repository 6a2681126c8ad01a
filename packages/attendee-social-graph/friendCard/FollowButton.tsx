import {
  AccountChangedError,
  ChangeShield,
  Logger,
  useOneAtATime,
  useT,
  whileSameAccount,
} from 'attendee-common';
import { Button, ButtonIcon, ButtonText, CheckIcon } from 'pellucine';
import { useState } from 'react';
import { RelationshipType } from '../data/client/Relationship';
import { SocialGraphHttpClient } from '../data/client/SocialGraphHttpClient';
import { markAccepted } from '../data/relationships/acceptedRequests';
import { invalidateLists } from '../data/relationships/friendLists';
import { socialGraphQueryClient } from '../data/socialGraphQueryClient';
import { useToastNotification } from '../toasts/useToastNotification';
import { FollowButtonType, getFollowButtonText, getInitialFollowButtonType } from './FollowButtonType';
import type { Friend } from './Friend';
import { trackAcceptClick, trackFollowBackClick, trackFollowClick } from './trackFollowClick';

export interface FollowButtonProps {
  /** A new record replaces the state that a press has set, so keep its identity while nothing changes. */
  friend: Friend;
  onFollow: (id: string) => void;
  onAcceptFollowRequest: (id: string) => void;
  onReviewFollow: () => void;
  onReviewAcceptedFollow: () => void;
  isAuthenticated: boolean;
}

export function FollowButton({
  friend,
  onFollow,
  onAcceptFollowRequest,
  onReviewFollow,
  onReviewAcceptedFollow,
  isAuthenticated,
}: FollowButtonProps) {
  const t = useT();
  const { showToast } = useToastNotification();
  const [type, setType] = useFollowButtonType(friend);
  const { id, name, profilePictureUrl, relationship } = friend;

  function notify(message: string, review?: () => void) {
    showToast({ message, name, profilePictureUrl, showAvatar: true, review });
  }

  const [accept] = useOneAtATime(async () => {
    trackAcceptClick();
    const isFollowed = relationship.out?.type === RelationshipType.FOLLOW;
    setType(isFollowed ? FollowButtonType.REQUEST_ACCEPTED : FollowButtonType.FOLLOW_BACK);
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
      setType(type);
      notify(t('Error accepting request from {name}. Please try again', { name }));
    }
  }, id);

  const [follow] = useOneAtATime(async () => {
    if (type === FollowButtonType.FOLLOW_BACK) trackFollowBackClick();
    else trackFollowClick(isAuthenticated);
    setType(FollowButtonType.REQUEST_SENT);
    try {
      await whileSameAccount(SocialGraphHttpClient.requestFollow(id));
      invalidateLists(socialGraphQueryClient);
      onFollow(id);
      notify(t('Request sent'), onReviewFollow);
    } catch (error) {
      if (error instanceof AccountChangedError) return;
      Logger.log('Logger', 'Error sending follow request', error);
      // "Accept" may have failed before, and shows again.
      setType(type, FollowButtonType.REQUEST_SENT);
      notify(t('Error sending request. Please try again.'));
    }
  }, id);

  const text = getFollowButtonText(type, t);
  const accepts = type === FollowButtonType.ACCEPT_FOLLOW_REQUEST;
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

/** A late result for an earlier record is dropped: a recycled cell may show somebody else by then. */
function useFollowButtonType(friend: Friend) {
  const initial = { friend, type: getInitialFollowButtonType(friend) };
  const [state, setState] = useState(initial);
  if (state.friend !== friend) setState(initial);
  const setType = (type: FollowButtonType, expected?: FollowButtonType) =>
    setState(current =>
      current.friend === friend && (expected ?? current.type) === current.type ? { friend, type } : current,
    );
  return [state.type, setType] as const;
}
