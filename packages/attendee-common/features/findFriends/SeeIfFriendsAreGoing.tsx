import { Avatar, AvatarImage, HStack, Pressable, Text } from 'pellucine';
import type { ReactNode } from 'react';
import { HEAP_EVENTS } from '../../analytics/heapEvents';
import { trackEvent } from '../../analytics/trackEvent';
import { friendAvatarPlaceholders } from '../../assets/friendAvatarPlaceholders';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';
import { ArrowRight } from './ArrowRight';
import { useFriendsGoingContext } from './FriendsGoingProvider';
import { LockIcon } from './LockIcon';
import { SURFACE } from './surface';

/** The way to find one's friends, for a user who has not shared contacts. Opens the provider's sheet. */
export function SeeIfFriendsAreGoing() {
  const t = useT();
  const { onShowContactsPermissionSheet } = useFriendsGoingContext();
  const text = t('See if friends are going');

  function openSheet() {
    trackEvent({ action: HEAP_EVENTS.SEE_IF_FRIENDS_ARE_GOING_CLICKED, params: SURFACE });
    onShowContactsPermissionSheet();
  }

  return (
    <Pressable
      testID="see-if-friends-going-button"
      accessibilityRole="button"
      accessibilityLabel={text}
      hitSlop={{ top: 12, bottom: 12, left: 8, right: 8 }}
      minHeight={44}
      py="$2"
      flexDirection="row"
      alignItems="center"
      gap="$2"
      onPress={openSheet}
    >
      <HStack w={48} h={20}>
        <Badge place={0}>
          <LockIcon />
        </Badge>
        {friendAvatarPlaceholders.map((picture, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a constant list
          <Badge key={index} place={index + 1}>
            <AvatarImage source={picture} alt="friend-avatar" />
          </Badge>
        ))}
      </HStack>
      <HStack flexShrink={1}>
        <Text size="sm" fontFamily="$medium" color={color.text.fgBase} flexShrink={1}>
          {text}
        </Text>
        <ArrowRight />
      </HStack>
    </Pressable>
  );
}

/** One of a row of badges, each of which covers a part of the next. */
const Badge = ({ place, children }: { place: number; children: ReactNode }) => (
  <Avatar
    size="xs"
    w={20}
    h={20}
    rounded={20}
    position="absolute"
    left={14 * place}
    zIndex={3 - place}
    borderWidth={1}
    borderColor={color.background.bgBase}
    bg={color.background.dark}
  >
    {children}
  </Avatar>
);
