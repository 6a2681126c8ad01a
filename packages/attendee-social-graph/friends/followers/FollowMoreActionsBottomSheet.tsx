/*
 * Offers the menu for one follower, with a single action that removes them. Whether it is open
 * belongs to the parent, which passes the state and its setter. Removing uses the same `decline`
 * mutation as refusing a request, with a message and an avatar of its own.
 */
import { useOneAtATime, useT } from 'attendee-common';
import { ActionsheetItem, ActionsheetItemText, Heading, Icon, icons } from 'pellucine';
import { useFollowerActions } from '../../data/relationships/useFollowerActions';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { BaseBottomSheet } from '../rows/BaseBottomSheet';

interface Props {
  userId: string;
  name: string;
  profilePictureUrl?: string;
  /** Whether the sheet is open. */
  followMoreActionsStatus: boolean;
  setFollowMoreActionsStatus: (isOpen: boolean) => void;
  onCloseHandler: () => void;
}

export function FollowMoreActionsBottomSheet({
  userId,
  name,
  profilePictureUrl,
  followMoreActionsStatus,
  setFollowMoreActionsStatus,
  onCloseHandler,
}: Props) {
  const t = useT();
  const { decline } = useFollowerActions();

  // The sheet closes before the request is sent, so the user doesn't wait in front of an open
  // menu, and it stays closed if the request fails. The person's id is passed as the key of the
  // guard, so the guard is tied to this follower and not just to the row.
  const [removeFollower] = useOneAtATime(async () => {
    trackEvent({ action: HEAP_EVENTS.REMOVE_FOLLOWER_CLICKED });
    const message = t('{name} is no longer following you.', { name });
    setFollowMoreActionsStatus(false);
    await decline.mutateAsync({ userId, name, profilePictureUrl, showAvatar: true, message });
  }, userId);

  return (
    <BaseBottomSheet
      isOpen={followMoreActionsStatus}
      onCloseHandler={onCloseHandler}
      accessibilityLabel={name}
    >
      <Heading px="$3" pb="$2">
        {name}
      </Heading>
      <ActionsheetItem onPress={removeFollower}>
        <Icon as={icons.custom.ActionClose} />
        <ActionsheetItemText>
          {t('Remove follower', { _comment: 'Menu item that stops a person from following the user' })}
        </ActionsheetItemText>
      </ActionsheetItem>
    </BaseBottomSheet>
  );
}
