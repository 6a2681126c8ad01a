import { Box, HStack, Icon, icons, Pressable, Text, Toast, ToastTitle } from 'pellucine';
import { useLineLimit } from '../../components/texts/useLineLimit';
import { useWrappingTexts } from '../../components/texts/useWrappingTexts';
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
      pointerEvents="box-none"
      accessible
      accessibilityLabel={message}
      accessibilityActions={isFollowed ? [{ name: REVIEW, label: t('Review') }] : undefined}
      onAccessibilityAction={({ nativeEvent }) => nativeEvent.actionName === REVIEW && onReviewPress()}
    >
      <Box pointerEvents="none">
        {isFollowed ? (
          <OrganizerLogo url={imageUrl} showBadge={showBadge} size="sm" />
        ) : (
          <Icon as={icons.AlertCircleIcon} size="sm" color="$lightDangerActionBase" />
        )}
      </Box>
      {/* At large type the link stands below the message, which would have no room for whole words beside it. */}
      <HStack flex={1} flexWrap="wrap" alignItems="center" columnGap="$4" pointerEvents="box-none">
        <Box pointerEvents="none" style={useWrappingTexts(MESSAGE_WIDTH)}>
          <ToastTitle numberOfLines={useLineLimit(2)} fontFamily="$regular">
            {message}
          </ToastTitle>
        </Box>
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
      </HStack>
    </Toast>
  );
}

const REVIEW = 'review';

/** At the standard type size. */
const MESSAGE_WIDTH = 100;

const followedText = (t: ScreenText, name: string | undefined) =>
  name ? t("You're following {name}", { name }) : t("You're following this organizer");
