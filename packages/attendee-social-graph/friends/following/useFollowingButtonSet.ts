/*
 * Drives the buttons beside a person who is followed or suggested. Following is done here, one
 * request at a time; for unfollowing or cancelling it only records which action awaits
 * confirmation, and the caller shows the sheet from `confirmation`.
 */
import { useOneAtATime } from 'attendee-common';
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { FriendListItem } from '../../data/relationships/FriendListItem';
import { useFollowingActions } from '../../data/relationships/useFollowingActions';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { isLargeType } from '../isLargeType';
import { isNewUser } from '../rows/isNewUser';
import type { ConfirmationAction } from './ConfirmUnfollowActionSheet';

export function useFollowingButtonSet(friend: FriendListItem, onFollow?: (userId: string) => void) {
  const { follow } = useFollowingActions();
  const { fontScale } = useWindowDimensions();
  const [confirmation, setConfirmation] = useState<{ isVisible: boolean; action: ConfirmationAction }>({
    isVisible: false,
    action: 'unfollow',
  });

  const [handlePressFollow, isRequesting] = useOneAtATime(async () => {
    // Started first but awaited last: the tracking and `onFollow` don't wait for the server, while
    // the handler stays pending until the request settles.
    const request = follow.mutateAsync(friend.id);
    // A person without a creation date counts as not new.
    const isNew = friend.createdAt !== undefined && isNewUser(friend.createdAt);
    trackEvent({ action: HEAP_EVENTS.FOLLOW_FRIEND_CLICKED, params: { has_new_label: String(isNew) } });
    onFollow?.(friend.id);
    await request;
  }, friend.id);

  function handleOpenUnfollowConfirmation(action: ConfirmationAction) {
    trackEvent({
      action:
        action === 'unfollow' ? HEAP_EVENTS.REQUEST_UNFOLLOW_FRIEND : HEAP_EVENTS.REQUEST_CANCEL_REQUEST,
    });
    setConfirmation({ isVisible: true, action });
  }

  return {
    confirmation,
    shouldUseOverflowMenu: isLargeType(fontScale),
    handlePressFollow,
    isRequesting,
    handleOpenUnfollowConfirmation,
    // Only the visibility changes. The action stays, so a sheet that is closing doesn't switch
    // from one wording to the other.
    handleCloseUnfollowConfirmation: () => setConfirmation({ ...confirmation, isVisible: false }),
  };
}
