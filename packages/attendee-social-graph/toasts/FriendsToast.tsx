/*
 * Draws the toast of the friends pages: a message, with an avatar and a "Review" link where the
 * props ask for them.
 */
import { color, useT } from 'attendee-common';
import { HStack, Pressable, Text, Toast, ToastTitle } from 'pellucine';
import { UserAvatar } from '../friendCard/UserAvatar';

export interface FriendsToastProps {
  message: string;
  name?: string;
  profilePictureUrl?: string;
  /**
   * Counts only together with a name that isn't empty, because the avatar falls back to that text.
   */
  showAvatar?: boolean;
  review?: () => void;
}

export function FriendsToast({ message, name, profilePictureUrl, showAvatar, review }: FriendsToastProps) {
  const t = useT();
  // "box-none" lets touches beside the link reach the page underneath, and the message row takes
  // none at all.
  return (
    <Toast bg="$white" alignItems="center" gap="$3" mx={0} pointerEvents="box-none">
      <HStack pointerEvents="none" flex={1} alignItems="center" gap="$3">
        {showAvatar && name ? (
          <UserAvatar size="sm" profilePictureUrl={profilePictureUrl} fallbackText={name} />
        ) : null}
        <ToastTitle flex={1} fontFamily="$regular" color={color.text.fgBase}>
          {message}
        </ToastTitle>
      </HStack>
      {review && (
        <Pressable accessibilityRole="link" hitSlop={12} onPress={review}>
          <Text color={color.text.fgBase} textDecorationLine="underline">
            {t('Review')}
          </Text>
        </Pressable>
      )}
    </Toast>
  );
}
