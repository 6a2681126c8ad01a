import { color, onAccountChange, useBottomToast, useT } from 'attendee-common';
import { Pressable, Text, Toast, ToastTitle } from 'pellucine';
import { useEffect } from 'react';
import { UserAvatar } from '../friendCard/UserAvatar';

export interface FriendsToastProps {
  message: string;
  name?: string;
  profilePictureUrl?: string;
  showAvatar?: boolean;
  review?: () => void;
}

export function FriendsToast({ message, name, profilePictureUrl, showAvatar, review }: FriendsToastProps) {
  const t = useT();
  const { closeAll } = useBottomToast();
  // It can name one of the user's friends.
  useEffect(() => onAccountChange(closeAll), [closeAll]);

  return (
    <Toast bg="$white" alignItems="center" gap="$3" mx={0}>
      {showAvatar && name ? (
        <UserAvatar size="sm" profilePictureUrl={profilePictureUrl} fallbackText={name} />
      ) : null}
      <ToastTitle flex={1} fontFamily="$regular" color={color.text.fgBase}>
        {message}
      </ToastTitle>
      {review && (
        <Pressable accessibilityRole="link" hitSlop={12} onPress={() => review()}>
          <Text color={color.text.fgBase} textDecorationLine="underline">
            {t('Review')}
          </Text>
        </Pressable>
      )}
    </Toast>
  );
}
