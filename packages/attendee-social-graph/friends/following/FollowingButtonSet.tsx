/*
 * Chooses a row's button by the relationship: a suggestion can be followed at once, while a sent
 * request or a followed person leads to a confirmation sheet first. `useFollowingButtonSet` holds
 * the state of the sheet and of the running follow request, and this component only connects it to
 * the buttons.
 */
import { ChangeShield, useT } from 'attendee-common';
import { icons } from 'pellucine';
import type { FriendListItem } from '../../data/relationships/FriendListItem';
import { getRelationships } from '../../data/relationships/getRelationships';
import { FriendActionButton } from '../rows/FriendActionButton';
import { UserActionButtonIcon } from '../rows/UserActionButtonIcon';
import { ConfirmUnfollowActionSheet } from './ConfirmUnfollowActionSheet';
import { useFollowingButtonSet } from './useFollowingButtonSet';

interface Props {
  friend: FriendListItem;
  /**
   * Handed to the hook together with the friend; nothing here calls it.
   */
  onFollow?: (userId: string) => void;
}

export function FollowingButtonSet({ friend, onFollow }: Props) {
  const t = useT();
  const { isSuggestion, isPendingFollowing, isFollowing } = getRelationships(friend.relationship);
  // `confirmation` keeps visibility and action apart, so the sheet can stay mounted and has an
  // action to show even while it is hidden.
  const {
    confirmation,
    shouldUseOverflowMenu,
    handlePressFollow,
    isRequesting,
    handleOpenUnfollowConfirmation,
    handleCloseUnfollowConfirmation,
  } = useFollowingButtonSet(friend, onFollow);

  // The shield watches `isSuggestion` because the first tap of a double tap already swaps the
  // buttons. Without it the second tap would land on "Request sent" and open the sheet that
  // withdraws the request just made.
  return (
    // "Request sent" takes the place of "Follow".
    <ChangeShield items={[isSuggestion]}>
      {isSuggestion && (
        <FriendActionButton
          text={t('Follow', { _comment: 'Button that asks to follow a person' })}
          name={friend.name}
          isLoading={isRequesting}
          handleOnPress={handlePressFollow}
        />
      )}
      {isPendingFollowing && (
        <StatusButton
          text={t('Request sent', {
            _comment: 'Button for a person who has not answered a follow request yet',
          })}
          name={friend.name}
          asIcon={shouldUseOverflowMenu}
          onPress={() => handleOpenUnfollowConfirmation('cancelRequest')}
        />
      )}
      {isFollowing && (
        <StatusButton
          text={t('Following', { _comment: 'Button for a person whom the user follows' })}
          name={friend.name}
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
    </ChangeShield>
  );
}

interface StatusButtonProps {
  text: string;
  name: string;
  /**
   * Set when the row has no room for a labelled button.
   */
  asIcon: boolean;
  onPress: () => void;
}

/**
 * Both forms are given the text and the name. The icon shows no text, so its label, such as
 * "Following, {name}", is what tells a screen reader its state and person.
 */
function StatusButton({ text, name, asIcon, onPress }: StatusButtonProps) {
  return asIcon ? (
    <UserActionButtonIcon
      icon={icons.custom.MenuOptions}
      accessibilityLabel={`${text}, ${name}`}
      handleOnPress={onPress}
    />
  ) : (
    <FriendActionButton variant="outline" text={text} name={name} handleOnPress={onPress} />
  );
}
