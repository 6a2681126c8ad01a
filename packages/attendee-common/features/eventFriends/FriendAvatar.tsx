import { Avatar, AvatarFallbackText, AvatarImage } from 'pellucine';

interface FriendAvatarProps {
  name: string;
  profilePhotoUrl?: string;
  size?: number;
}

/** The friend's photo, or the initials until there is one. */
export function FriendAvatar({ name, profilePhotoUrl, size = 24 }: FriendAvatarProps) {
  return (
    <Avatar size={size < 32 ? 'xs' : 'sm'} w={size} h={size} borderWidth={2} borderColor="$white">
      <AvatarFallbackText color="$white">{initialsOf(name)}</AvatarFallbackText>
      {profilePhotoUrl && <AvatarImage source={{ uri: profilePhotoUrl }} alt="" />}
    </Avatar>
  );
}

/** The first letters of the first two words, with a space between them. */
function initialsOf(name: string) {
  const [first = '', second = ''] = name.trim().split(/\s+/);
  return `${initial(first)} ${initial(second)}`;
}

const initial = (word: string) => ([...word][0] ?? '').toUpperCase();
