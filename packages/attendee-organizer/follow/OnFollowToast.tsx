/*
 * Builds the toast for the outcome of a press on the follow button. The type chooses the
 * description, and only a successful follow adds a title and the organizer's picture.
 */
import { useLineLimit, useT } from 'attendee-common';
import { Toast, ToastDescription, ToastTitle, VStack } from 'pellucine';
import { OrganizerAvatar } from '../organizer/OrganizerAvatar';

export type FollowResult = 'followed' | 'unfollowed' | 'error';

export interface OnFollowToastProps {
  type: FollowResult;
  /** The organizer's. */
  name?: string | null;
  imageUrl?: string | null;
  isVerified?: boolean | null;
}

/** Tells how a follow or an unfollow went. */
export function OnFollowToast({ type, name, imageUrl, isVerified }: OnFollowToastProps) {
  const t = useT();
  const titleLines = useLineLimit(1);
  const descriptionLines = useLineLimit(2);
  // After an unfollow or an error the name, picture and badge are ignored, so callers may pass
  // them whatever the outcome.
  const isFollowed = type === 'followed';
  return (
    <Toast action="success" variant="solid" alignItems="center" gap="$3">
      {isFollowed && imageUrl && <OrganizerAvatar imageUrl={imageUrl} size={32} isVerified={isVerified} />}
      <VStack flex={1}>
        {isFollowed && (
          <ToastTitle numberOfLines={titleLines}>
            {name ? t("You're following {name}", { name }) : t("You're following this organizer")}
          </ToastTitle>
        )}
        <ToastDescription numberOfLines={descriptionLines}>{t(DESCRIPTIONS[type])}</ToastDescription>
      </VStack>
    </Toast>
  );
}

/**
 * Needs an entry for every `FollowResult`, or the lookup by type no longer compiles. The texts are
 * translated when shown, not here.
 */
const DESCRIPTIONS = {
  followed: "We'll notify you when they add new events, and you'll see their updates in your feed.",
  unfollowed: 'You stopped following this organizer',
  error: 'Something happened. Try again later',
};
