/*
 * Shows the buttons beside one follower and carries out their actions. A pending request gets
 * "Accept" and a cross; once it is accepted, the row offers "Follow back", unless the user already
 * follows or has asked to, and a menu. Acceptance is remembered apart from the cached list, so the
 * buttons can change before the list is fetched again. The cached list in turn tells late
 * responses whether the person is still there.
 */
import { useQueryClient } from '@tanstack/react-query';
import { AccountChangedError, ChangeShield, useOneAtATime, useT } from 'attendee-common';
import { icons } from 'pellucine';
import { useState } from 'react';
import { markAccepted, useIsAccepted } from '../../data/relationships/acceptedRequests';
import type { FriendListItem } from '../../data/relationships/FriendListItem';
import { FOLLOWERS_KEY, invalidateLists } from '../../data/relationships/friendLists';
import { getRelationships } from '../../data/relationships/getRelationships';
import { useFollowerActions } from '../../data/relationships/useFollowerActions';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { useToastNotification } from '../../toasts/useToastNotification';
import { FriendActionButton } from '../rows/FriendActionButton';
import { UserActionButtonIcon } from '../rows/UserActionButtonIcon';
import { FollowMoreActionsBottomSheet } from './FollowMoreActionsBottomSheet';

export function FollowerButtonSet({ friend }: { friend: FriendListItem }) {
  const t = useT();
  const client = useQueryClient();
  const { showToast, showFailure } = useToastNotification();
  const { accept, decline, follow } = useFollowerActions();
  const [isMenuOpen, setIsMenuOpen] = useState(false);

  const { id: userId, name, profilePictureUrl } = friend;
  const relationships = getRelationships(friend.relationship);
  // A request the user has sent counts as following back, so the button disappears before the
  // other person has answered.
  const isFollowedBack = relationships.isFollowing || relationships.isPendingFollowing;
  // Either source is enough. With a row still cached as pending, `markAccepted` makes this true
  // without a refetch.
  const isFollower = useIsAccepted(friend) || relationships.isFollower;

  /** False once the user has declined after all, while "Accept" was still waiting for its response. */
  const isListed = () =>
    client.getQueryData<FriendListItem[]>([FOLLOWERS_KEY])?.some(({ id }) => id === userId);

  // Marks first, whether or not the row is still listed, so that the buttons change. A row that is
  // gone gets no toast. If the user already follows this person there is no "Follow back" to
  // press, and the lists can be refreshed at once.
  function onAccepted() {
    markAccepted(friend);
    if (!isListed()) return;
    // Otherwise a refetch would move the row away from under the finger that is about to follow back.
    if (isFollowedBack) invalidateLists(client);
    showToast({ message: t('{name} now follows you.', { name }), name, profilePictureUrl, showAvatar: true });
  }

  // Stays silent if the account has changed, since the message would name someone to the wrong
  // user, and if the row is gone, since the user has declined meanwhile. An empty cache counts as
  // gone too.
  function onAcceptFailed(error: unknown) {
    if (error instanceof AccountChangedError || !isListed()) return;
    trackEvent({ action: HEAP_EVENTS.ACCEPT_FOLLOWER_REQUEST_FAILED });
    showFailure(t('Error accepting follower'), name);
    // The request may have been withdrawn.
    invalidateLists(client);
  }

  // Both outcomes are handed to one `then`, so an error thrown inside `onAccepted` isn't reported
  // as a failed request. A failed request is dealt with here and doesn't reach the guard.
  const [acceptRequest, isAccepting] = useOneAtATime(async () => {
    trackEvent({ action: HEAP_EVENTS.ACCEPT_FOLLOWER_REQUEST_CLICKED });
    // The callbacks of `mutate` would be dropped once the row has scrolled out of view.
    await accept.mutateAsync(userId).then(onAccepted, onAcceptFailed);
  }, userId);

  // Has its own guard, so it can be pressed while "Accept" is still running. That overlap is the
  // reason for the checks with `isListed`.
  const [declineRequest] = useOneAtATime(async () => {
    trackEvent({ action: HEAP_EVENTS.DECLINE_FOLLOWER_REQUEST_CLICKED });
    await decline.mutateAsync({ userId, message: t('Request denied.') });
  }, userId);

  const [followBack] = useOneAtATime(async () => {
    trackEvent({ action: HEAP_EVENTS.FOLLOW_BACK_CLICKED });
    await follow.mutateAsync({ userId, message: t('Request sent.') });
  }, userId);

  function openMenu() {
    trackEvent({ action: HEAP_EVENTS.FOLLOWERS_MENU_CLICKED });
    setIsMenuOpen(true);
  }

  return (
    // "Follow back" and the menu take the place of the answers.
    <ChangeShield items={[isFollower]}>
      {isFollower ? (
        <>
          {!isFollowedBack && (
            <FriendActionButton
              text={t('Follow back', {
                _comment: 'Button that asks to follow one of the followers of the user',
              })}
              name={name}
              handleOnPress={followBack}
            />
          )}
          <UserActionButtonIcon
            icon={icons.custom.MenuOptions}
            accessibilityLabel={t('More options for {name}', { name })}
            handleOnPress={openMenu}
          />
          <FollowMoreActionsBottomSheet
            userId={userId}
            name={name}
            profilePictureUrl={profilePictureUrl}
            followMoreActionsStatus={isMenuOpen}
            setFollowMoreActionsStatus={setIsMenuOpen}
            onCloseHandler={() => setIsMenuOpen(false)}
          />
        </>
      ) : (
        <>
          <FriendActionButton
            text={t('Accept')}
            name={name}
            isLoading={isAccepting}
            handleOnPress={acceptRequest}
          />
          <UserActionButtonIcon
            icon={icons.custom.ActionClose}
            accessibilityLabel={t('Decline the request of {name}', { name })}
            handleOnPress={declineRequest}
          />
        </>
      )}
    </ChangeShield>
  );
}
