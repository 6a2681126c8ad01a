/*
 * One button around the friends' avatars, whose press calls onOpenSocialSheet. An empty list still
 * renders the button, so the caller has to check for that.
 */
import { Pressable } from 'pellucine';
import { AvatarCollection } from '../../../avatars/AvatarCollection';
import type { GuideProfile } from '../../../data/model/Guide';

interface Props {
  friends: readonly GuideProfile[];
  onOpenSocialSheet: () => void;
}

export function FriendsGoing({ friends, onOpenSocialSheet }: Props) {
  return (
    <Pressable testID="friends-button" flexDirection="row" onPress={onOpenSocialSheet}>
      <AvatarCollection users={friends} size="sm" />
    </Pressable>
  );
}
