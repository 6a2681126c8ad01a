import { useT } from 'attendee-common';
import { icons } from 'pellucine';
import type { FriendListItem } from '../../data/relationships/FriendListItem';
import { getRelationships } from '../../data/relationships/getRelationships';
import { FriendActionButton } from '../rows/FriendActionButton';
import { UserActionButtonIcon } from '../rows/UserActionButtonIcon';
import { ConfirmUnfollowActionSheet } from './ConfirmUnfollowActionSheet';
import { useFollowingButtonSet } from './useFollowingButtonSet';

interface Props {
  friend: FriendListItem;
  onFollow?: (userId: string) => void;
}

export function FollowingButtonSet({ friend, onFollow }: Props) {
  const t = useT();
  const { isSuggestion, isPendingFollowing, isFollowing } = getRelationships(friend.relationship);
  const {
    confirmation,
    shouldUseOverflowMenu,
    follow,
    handlePressFollow,
    handleOpenUnfollowConfirmation,
    handleCloseUnfollowConfirmation,
  } = useFollowingButtonSet(friend, onFollow);

  return (
    <>
      {isSuggestion && (
        <FriendActionButton
          text={t('Follow', { _context: 'Button that asks to follow a person' })}
          isLoading={follow.isPending}
          handleOnPress={handlePressFollow}
        />
      )}
      {isPendingFollowing && (
        <StatusButton
          text={t('Request sent', {
            _context: 'Button for a person who has not answered a follow request yet',
          })}
          asIcon={shouldUseOverflowMenu}
          onPress={() => handleOpenUnfollowConfirmation('cancelRequest')}
        />
      )}
      {isFollowing && (
        <StatusButton
          text={t('Following', { _context: 'Button for a person whom the user follows' })}
          asIcon={shouldUseOverflowMenu}
          onPress={() => handleOpenUnfollowConfirmation('unfollow')}
        />
      )}
      <ConfirmUnfollowActionSheet
        id={friend.id}
        name={friend.name}
        profilePictureUrl={friend.profilePictureUrl}
        showUnfollowConfirmation={confirmation.isVisible}
        confirmationAction={confirmation.action}
        isPendingFollowing={isPendingFollowing}
        handleCloseUnfollowConfirmation={handleCloseUnfollowConfirmation}
      />
    </>
  );
}

function StatusButton({ text, asIcon, onPress }: { text: string; asIcon: boolean; onPress: () => void }) {
  return asIcon ? (
    <UserActionButtonIcon icon={icons.custom.MenuOptions} accessibilityLabel={text} handleOnPress={onPress} />
  ) : (
    <FriendActionButton variant="outline" text={text} handleOnPress={onPress} />
  );
}
