/*
 * Draws the bar above the profile: a back button, the organizer's name and a follow or share
 * button. The parent decides through displayName and rightContent what is there, and useReveal
 * turns displayName into two opposite opacities. The name and the follow button use one of them,
 * the share button the other.
 */
import { TopNavBarIcon, usePressGuard } from 'attendee-common';
import { HStack, icons, Text } from 'pellucine';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { FollowButtonWithToast } from '../follow/FollowButtonWithToast';
import type { OrganizerInfo } from '../organizer/OrganizerInfo';
import { ShareButton } from '../share/ShareButton';
import { shareOrganizer } from '../share/shareOrganizer';
import { ORGANIZER_PROFILE_CATEGORY } from '../telemetry/analytics';
import { useOnNavigateBackFromProfile } from './useOnNavigateBackFromProfile';

interface Props extends Pick<OrganizerInfo, 'id' | 'name' | 'imageUrl' | 'isVerified'> {
  /** Whether the bar shows the organizer's name. */
  displayName: boolean;
  /**
   * Without a value, the right side stays empty.
   */
  rightContent?: 'follow' | 'share';
}

/** Stays at the top while the profile scrolls. The name and the button on the right fade in. */
export function OrganizerProfileTopNavBar({ displayName, rightContent, ...organizer }: Props) {
  const { id, name } = organizer;
  const goBack = useOnNavigateBackFromProfile();
  const { revealed, concealed } = useReveal(displayName);

  const share = usePressGuard(async () => {
    const organizerName = name ?? '';
    try {
      // Awaited so that a rejection reaches the catch below, where it is logged and goes no
      // further.
      await shareOrganizer({ organizerId: id, organizerName });
    } catch (error) {
      console.error('Error sharing organizer: ', error);
    }
  });

  // Both wrappers on the right switch pointerEvents along with displayName, so a button that is
  // faded out, or on its way there, takes no press.
  return (
    <HStack bg="$bgLightBase" p="$2" alignItems="center" gap="$2">
      <TopNavBarIcon icon={icons.custom.ArrowChevronLeftLarge} onPress={goBack} />
      {displayName && (
        <Animated.View style={[styles.name, { opacity: revealed }]}>
          <Text size="md" fontFamily="$medium" $android-fontFamily="$bold" numberOfLines={2}>
            {name}
          </Text>
        </Animated.View>
      )}
      {rightContent === 'follow' && (
        <Animated.View
          pointerEvents={displayName ? 'auto' : 'none'}
          style={[styles.right, styles.follow, { opacity: revealed }]}
        >
          <FollowButtonWithToast organizer={organizer} category={ORGANIZER_PROFILE_CATEGORY} />
        </Animated.View>
      )}
      {rightContent === 'share' && (
        <Animated.View
          pointerEvents={displayName ? 'none' : 'auto'}
          style={[styles.right, { opacity: concealed }]}
        >
          <ShareButton onPress={share} />
        </Animated.View>
      )}
    </HStack>
  );
}

/** Two opacities that change places whenever the name comes or goes. */
function useReveal(isRevealed: boolean) {
  // The state initializer runs once, so both values outlive a render in the middle of a fade.
  // concealed is derived as 1 minus revealed, so one animation drives both: at 0.3 the other is
  // 0.7.
  const [opacity] = useState(() => {
    const revealed = new Animated.Value(isRevealed ? 1 : 0);
    return { revealed, concealed: Animated.subtract(1, revealed) };
  });

  // When the direction changes during a fade, the cleanup stops it and the next one sets out from
  // the opacity reached, without a jump. On mount the value is already at its target, so nothing
  // visibly fades.
  useEffect(() => {
    const fade = Animated.timing(opacity.revealed, {
      toValue: isRevealed ? 1 : 0,
      duration: 250,
      useNativeDriver: true,
    });
    fade.start();
    return () => fade.stop();
  }, [isRevealed, opacity]);

  return opacity;
}

const styles = StyleSheet.create({
  name: { flexShrink: 1 },
  right: { marginLeft: 'auto' },
  // Ends where the page's content does.
  follow: { minWidth: 104, marginRight: 8 },
});
