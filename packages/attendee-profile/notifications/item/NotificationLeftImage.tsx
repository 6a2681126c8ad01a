/*
 * Picks the picture at the start of a row. The channel is checked first, so a notification of the
 * contacts upload channel shows the logo even if it names a user. Otherwise the user's avatar is
 * shown, or nothing without a user.
 */
import { Avatar, AvatarFallbackText, AvatarImage } from 'pellucine';
import { initialsOf } from '../../avatars/initialsOf';
import { QuorviaLogo } from '../../avatars/QuorviaLogo';
import { SocialChannels } from '../../data/notifications/channels';
import type { RelatedUserUiModel } from '../../data/notifications/UserNotification';

interface Props {
  channelId?: string;
  relatedUserUiModel?: RelatedUserUiModel;
}

/** Whom the notification comes from. */
export function NotificationLeftImage({ channelId, relatedUserUiModel: user }: Props) {
  if (channelId === SocialChannels.CONTACTS_UPLOADED.id) return <QuorviaLogo size={30} />;
  if (!user) return null;
  return (
    <Avatar w={30} h={30}>
      <AvatarFallbackText color="$white" fontSize={12} lineHeight={30}>
        {initialsOf(user.firstName, user.lastName)}
      </AvatarFallbackText>
      {user.image && <AvatarImage source={{ uri: user.image }} alt="" />}
    </Avatar>
  );
}
