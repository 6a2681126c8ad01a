import { Avatar, AvatarImage, HStack, Pressable, svg, Text } from 'pellucine';
import type { ReactNode } from 'react';
import { HEAP_EVENTS } from '../../analytics/heapEvents';
import { trackEvent } from '../../analytics/trackEvent';
import { friendAvatarPlaceholders } from '../../assets/friendAvatarPlaceholders';
import { useUserReturn } from '../../navigation/useUserReturn';
import { color } from '../../palette/color';
import { useT } from '../../translations/useT';
import { askForContacts } from '../eventFriends/useHasContacts';
import { useFriendsGoingContext } from './FriendsGoingProvider';
import { SURFACE } from './surface';

/** The way to find one's friends, for a user who has not shared contacts. Opens the provider's sheet. */
export function SeeIfFriendsAreGoing() {
  const t = useT();
  const { onShowContactsPermissionSheet } = useFriendsGoingContext();
  const text = t('See if friends are going');
  // The user shares contacts in another root. Asked here and not in `useHasContacts`, which every card of a list calls.
  useUserReturn(() => {
    // After a failure the entry stays, and the next return asks again.
    askForContacts().catch(() => {});
  });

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
            <AvatarImage source={picture} alt="" />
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

/** A padlock with its keyhole cut out. */
const LockIcon = () => (
  <svg.Svg viewBox="0 0 12 13" width={14} height={15}>
    <svg.Path
      d="M3.8 5.6V4.5a2.2 2.2 0 0 1 4.4 0v1.1h.4a1.1 1.1 0 0 1 1.1 1.1v3.2a1.1 1.1 0 0 1-1.1 1.1H3.4a1.1 1.1 0 0 1-1.1-1.1V6.7a1.1 1.1 0 0 1 1.1-1.1Zm.9 0h2.6V4.5a1.3 1.3 0 0 0-2.6 0ZM6 7.2a.8.8 0 0 0-.4 1.5v1h.8v-1A.8.8 0 0 0 6 7.2Z"
      fill={color.text.white}
      fillRule="evenodd"
    />
  </svg.Svg>
);

const ArrowRight = () => (
  <svg.Svg viewBox="0 0 8 17" width={8} height={17} style={{ alignSelf: 'center', marginLeft: 4 }}>
    <svg.Path d="M1.4 3.5 6.4 8.5 1.4 13.5 .5 12.6 4.6 8.5 .5 4.4Z" fill={color.text.fgBase} />
  </svg.Svg>
);
