import { packagedPicture } from './packagedPicture';
import first from './sg_friend_avatar_placeholder_1.png';
import second from './sg_friend_avatar_placeholder_2.png';

/** Two friends for places where the user's own are not known yet. */
export const friendAvatarPlaceholders = [packagedPicture(first), packagedPicture(second)] as const;
