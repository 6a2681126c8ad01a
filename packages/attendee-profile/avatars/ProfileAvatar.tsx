/*
 * Layers the user's picture over their initials, or over a generic avatar when both names are
 * blank. A picture held in the profile context wins over the address in the props, so this must be
 * rendered inside ProfileContextProvider, whose hook throws otherwise.
 */
import { OrganizerAvatar, useT } from 'attendee-common';
import { Avatar, AvatarFallbackText, AvatarImage, View } from 'pellucine';
import { Platform } from 'react-native';
import { useProfileContext } from '../data/account/ProfileContext';
import { initialsOf } from './initialsOf';

interface ProfileAvatarProps {
  firstName: string;
  lastName: string;
  avatarUrl?: string;
  size?: number;
}

/** The user's picture over their initials. A picture that they have just chosen shows before it is uploaded. */
export function ProfileAvatar({ firstName, lastName, avatarUrl, size = 96 }: ProfileAvatarProps) {
  const t = useT();
  const { localAvatar } = useProfileContext();
  const picture = localAvatar || avatarUrl;
  // The space between the letters is there even when a name is blank: "Maya" with a blank last
  // name gives "M ", and two blank names give " ". The test below therefore trims first.
  const initials = initialsOf(firstName, lastName);
  // Labels the image or, without one, the generic avatar. The fallback is hidden from
  // accessibility while there is a picture, so the two aren't both announced.
  const pictureLabel = t('Profile picture');
  return (
    <Avatar w={size} h={size} bg="$black">
      {initials.trim() === '' ? (
        <View
          accessible={Platform.OS !== 'android'}
          role="img"
          aria-label={pictureLabel}
          aria-hidden={Boolean(picture)}
        >
          <OrganizerAvatar width={size} height={size} />
        </View>
      ) : (
        <AvatarFallbackText
          size="4xl"
          color="$white"
          fontFamily="$medium"
          $android-fontFamily="$bold"
          aria-hidden={Boolean(picture)}
        >
          {initials}
        </AvatarFallbackText>
      )}
      {picture && <AvatarImage source={{ uri: picture }} alt={pictureLabel} />}
    </Avatar>
  );
}
