/*
 * Lays out one person: the avatar, the name with its badge, and the buttons passed as children.
 * Tapping the avatar opens the picture in a modal that shares the row's `fadeAnim`. Opening shows
 * the modal and then fades it in; closing fades it out and only then hides it.
 */
import { useLineLimit, useT, useWrappingTexts } from 'attendee-common';
import { HStack, Pressable, Text } from 'pellucine';
import { type ReactNode, useState } from 'react';
import { Animated, Dimensions, useWindowDimensions } from 'react-native';
import { UserAvatar } from '../../friendCard/UserAvatar';
import { ProfilePictureModal } from './ProfilePictureModal';

interface Props {
  userId: string;
  name: string;
  /**
   * Without it the avatar can't be pressed, and no modal is mounted.
   */
  profilePictureUrl?: string;
  badge: ReactNode;
  /** The row's buttons. */
  children: ReactNode;
}

const FADE_MS = 100;

export function FriendRow({ userId, name, profilePictureUrl, badge, children }: Props) {
  const t = useT();
  // Passing the hook's width makes the row follow a rotation or a resized window; the function's
  // default is read just once per call.
  const { width, height, margin } = computeRowDimensions(useWindowDimensions().width);
  const nameLines = useLineLimit(2);
  const [isPictureOpen, setIsPictureOpen] = useState(false);
  // Created by an initializer and kept in state, so that renders share one value and don't cut a
  // fade short.
  const [fadeAnim] = useState(() => new Animated.Value(0));

  // The native driver handles opacity and transforms but not layout, which limits what the modal
  // may animate with this value.
  const fadeTo = (toValue: number) =>
    Animated.timing(fadeAnim, { toValue, duration: FADE_MS, useNativeDriver: true });

  function openPicture() {
    // Comes before the fade, which would otherwise play on a modal that isn't open.
    setIsPictureOpen(true);
    fadeTo(1).start();
  }

  // The same element serves both cases below, with and without the press area.
  const avatar = <UserAvatar size="sm" profilePictureUrl={profilePictureUrl} fallbackText={name} />;
  return (
    <HStack
      testID={`friend-row-${userId}`}
      w={width}
      minHeight={height}
      ml={margin}
      py="$1.5"
      space="sm"
      alignItems="center"
      justifyContent="flex-end"
      flexWrap="wrap"
    >
      {profilePictureUrl ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('Show the profile picture of {name}', { name })}
          hitSlop={6}
          onPress={openPicture}
        >
          {avatar}
        </Pressable>
      ) : (
        avatar
      )}
      {/* At large type the buttons move below, so that the name keeps room for whole words. */}
      <HStack style={useWrappingTexts(80)} columnGap={8} alignItems="center" flexWrap="wrap">
        <Text numberOfLines={nameLines} maxWidth="100%">
          {name}
        </Text>
        {badge}
      </HStack>
      {children}
      {profilePictureUrl ? (
        <ProfilePictureModal
          key={profilePictureUrl}
          isOpen={isPictureOpen}
          onClose={() => fadeTo(0).start(() => setIsPictureOpen(false))}
          profilePictureUrl={profilePictureUrl}
          fadeAnim={fadeAnim}
        />
      ) : null}
    </HStack>
  );
}

/** By the window, not the screen: in a split view the screen is wider than the app. */
export function computeRowDimensions(windowWidth = Dimensions.get('window').width) {
  // The 32 is the margin of 16 on both sides: a window of 390 gives a row of 358. `FriendRow`
  // takes the height as a minimum, so wrapped names or buttons can make it taller.
  return { width: windowWidth - 32, height: 70, margin: 16 };
}
