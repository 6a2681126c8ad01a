/*
 * Confirms that an organizer was followed or unfollowed. Following shows the picture, a title with
 * the name and a message about what comes next; unfollowing shows the message alone.
 */
import { useLineLimit, useT } from 'attendee-common';
import { Toast, ToastDescription, ToastTitle, VStack } from 'pellucine';
import { OrganizerPicture } from './OrganizerPicture';

interface Props {
  organizerName: string;
  imageUrl?: string;
  type: 'followed' | 'unfollowed';
}

/**
 * These differ from the IDs on the organizer card, since the card and the toast can be on the
 * screen together.
 */
const PICTURE_IDS = { image: 'toast-organizer-avatar', fallback: 'toast-organizer-avatar-fallback' };

export function FollowOrganizerToast({ organizerName, imageUrl, type }: Props) {
  const t = useT();
  const titleLines = useLineLimit(1);
  const messageLines = useLineLimit(2);
  const isFollowed = type === 'followed';
  const message = isFollowed
    ? t("We'll notify you when they add new events, and you'll see their updates in your feed.")
    : t('You stopped following this organizer.');

  // `accessible` makes the toast a single element for screen readers. They get the label, which is
  // the message without the title.
  return (
    <Toast
      testID="follow-organizer-toast"
      bg="$white"
      alignItems="center"
      gap="$3"
      mx={0}
      accessible
      accessibilityRole="alert"
      accessibilityLabel={message}
    >
      {isFollowed && <OrganizerPicture name={organizerName} url={imageUrl} size="sm" testIDs={PICTURE_IDS} />}
      <VStack flex={1}>
        {isFollowed && (
          <ToastTitle testID="toast-title" numberOfLines={titleLines} ellipsizeMode="tail">
            {`${t("You're following")} ${organizerName}`}
          </ToastTitle>
        )}
        <ToastDescription testID="toast-message" numberOfLines={messageLines}>
          {message}
        </ToastDescription>
      </VStack>
    </Toast>
  );
}
