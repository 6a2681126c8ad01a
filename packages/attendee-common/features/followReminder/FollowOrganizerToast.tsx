import { Icon, icons, Pressable, Text, Toast, ToastTitle } from 'pellucine';
import { type ScreenText, useT } from '../../translations/useT';
import { OrganizerLogo } from './OrganizerLogo';

export interface FollowOrganizerToastProps {
  type: 'followed' | 'error';
  /** The organizer's. */
  name?: string;
  imageUrl?: string | null;
  showBadge?: boolean;
  /** Leads to all organizers whom the user follows. */
  onReviewPress: () => void;
}

/** Tells how a follow went. A screen reader takes it as one thing, which offers "Review" as its action. */
export function FollowOrganizerToast({
  type,
  name,
  imageUrl,
  showBadge,
  onReviewPress,
}: FollowOrganizerToastProps) {
  const t = useT();
  const isFollowed = type === 'followed';
  const message = isFollowed ? followedText(t, name) : t('Something went wrong on our end. Try again later.');
  return (
    <Toast
      bg="$white"
      alignItems="center"
      gap="$4"
      mx={0}
      accessible
      accessibilityLabel={message}
      accessibilityActions={isFollowed ? [{ name: REVIEW, label: t('Review') }] : undefined}
      onAccessibilityAction={({ nativeEvent }) => nativeEvent.actionName === REVIEW && onReviewPress()}
    >
      {isFollowed ? (
        <OrganizerLogo url={imageUrl} showBadge={showBadge} size="sm" />
      ) : (
        <Icon as={icons.AlertCircleIcon} size="sm" color="$lightDangerActionBase" />
      )}
      <ToastTitle flex={1} numberOfLines={2} fontFamily="$regular">
        {message}
      </ToastTitle>
      {isFollowed && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Review')}
          hitSlop={12}
          onPress={onReviewPress}
        >
          <Text underline numberOfLines={1}>
            {t('Review')}
          </Text>
        </Pressable>
      )}
    </Toast>
  );
}

const REVIEW = 'review';

const followedText = (t: ScreenText, name: string | undefined) =>
  name ? t("You're following {name}", { name }) : t("You're following this organizer");
