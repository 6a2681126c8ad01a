/*
 * Draws a person's avatar from a picture, with their name as the fallback. If the URL is missing
 * or empty, no image is mounted and the fallback stays.
 */
import { Avatar, AvatarFallbackText, AvatarImage } from 'pellucine';
import type { ComponentProps } from 'react';

interface UserAvatarProps {
  size: ComponentProps<typeof Avatar>['size'];
  profilePictureUrl?: string;
  /** The person's name: its initials show until a picture has loaded. */
  fallbackText: string;
}

export function UserAvatar({ size, profilePictureUrl, fallbackText }: UserAvatarProps) {
  return (
    <Avatar size={size} bg="$bgLightInverseBase">
      <AvatarFallbackText>{fallbackText}</AvatarFallbackText>
      {profilePictureUrl ? <AvatarImage source={{ uri: profilePictureUrl }} alt="" /> : null}
    </Avatar>
  );
}
