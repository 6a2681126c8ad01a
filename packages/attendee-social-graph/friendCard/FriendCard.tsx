/*
 * Lays out a card for one person: picture, name, a line about the relationship, a follow button
 * and a dismiss button in the corner. The card holds no state that a press changes; it hands the
 * friend and the follow handlers to FollowButton, which decides what a press does. When the
 * experiment is on, a badge appears below the name and the line under it gets smaller.
 */
import { color, useAuth, useExperimentEnabled, useT } from 'attendee-common';
import { Box, Card, Center, Icon, icons, Pressable, Text, VStack } from 'pellucine';
import { FollowButton, type FollowButtonProps } from './FollowButton';
import { getFriendCardDescriptionText } from './friendCardDescription';
import { UserAvatar } from './UserAvatar';

export const ORGANIZER_RECOMMENDATIONS_EXPERIMENT = {
  key: 'organizer_recommendations',
  dueDate: new Date('2026-05-01'),
  defaultValue: { enabled: false },
};

interface FriendCardProps extends Omit<FollowButtonProps, 'isAuthenticated'> {
  /**
   * The card doesn't hide itself, so the parent has to take the friend with this id out of what it
   * renders.
   */
  onDismiss: (id: string) => void;
  /** Overrides the signed-in state. */
  isAuthenticated?: boolean;
}

/**
 * An explicit false for isAuthenticated holds even when the user is logged in, as loggedIn steps
 * in only for a missing value. FollowButton uses the result just for tracking a plain follow, so
 * it doesn't enable or disable the button.
 */
export function FriendCard({ friend, onDismiss, isAuthenticated, ...actions }: FriendCardProps) {
  const t = useT();
  const { loggedIn } = useAuth();
  const isAmongOrganizers = useExperimentEnabled(ORGANIZER_RECOMMENDATIONS_EXPERIMENT);

  return (
    <Card
      testID="friend-card"
      w={168}
      minHeight={220}
      p="$3"
      pt="$5"
      gap="$3"
      bg="$white"
      justifyContent="space-between"
    >
      <VStack alignItems="center" gap="$1">
        <UserAvatar size="md" profilePictureUrl={friend.profilePictureUrl} fallbackText={friend.name} />
        <Text mt="$1" fontFamily="$medium" color={color.text.fgBase} textAlign="center" numberOfLines={2}>
          {friend.name}
        </Text>
        {isAmongOrganizers && <FriendBadge />}
        <Text size={isAmongOrganizers ? 'xs' : 'sm'} textAlign="center" numberOfLines={2}>
          {getFriendCardDescriptionText(friend.relationship, t)}
        </Text>
      </VStack>
      <Center>
        <FollowButton friend={friend} isAuthenticated={isAuthenticated ?? loggedIn} {...actions} />
      </Center>
      <Pressable
        testID="dismiss-button"
        accessibilityRole="button"
        accessibilityLabel={t('Dismiss {name}', { name: friend.name })}
        position="absolute"
        top={8}
        right={8}
        hitSlop={12}
        onPress={() => onDismiss(friend.id)}
      >
        <Icon as={icons.X} size="lg" color={color.text.fgBase} />
      </Pressable>
    </Card>
  );
}

function FriendBadge() {
  const t = useT();
  return (
    <Box testID="friend-badge" borderWidth={1} borderColor="$borderLight300" rounded="$sm" px="$1.5">
      <Text size="2xs" fontFamily="$bold" textTransform="uppercase">
        {t('Friend')}
      </Text>
    </Box>
  );
}
