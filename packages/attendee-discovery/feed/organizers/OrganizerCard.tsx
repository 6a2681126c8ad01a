/*
 * Draws the suggestion card for one organizer: picture, name, tag, follow button and a cross to
 * dismiss it. The follow hook owns the state of the button, including the toast and tracking that
 * come with it. Dismissal is left to the parent, which gets the organizer's id and removes the
 * card.
 */
import { color, FollowOrganizerButton, useLineLimit, useT } from 'attendee-common';
import { Card, Icon, icons, Pressable, Text, VStack } from 'pellucine';
import { Platform, StyleSheet, View } from 'react-native';
import type { OrganizerProfileDTO } from '../model/profiles';
import { OrganizerBadge } from './OrganizerBadge';
import { OrganizerPicture } from './OrganizerPicture';
import { useFollowSuggestedOrganizer } from './useFollowSuggestedOrganizer';

interface Props {
  organizer: OrganizerProfileDTO;
  isAuthenticated: boolean;
  onDismiss: (id: string) => void;
}

/**
 * The toast has IDs of its own, so a test can tell the two pictures apart.
 */
const PICTURE_IDS = { image: 'organizer-avatar-image', fallback: 'organizer-avatar-fallback' };

export function OrganizerCard({ organizer, isAuthenticated, onDismiss }: Props) {
  const t = useT();
  const lineLimit = useLineLimit(2);
  // `showBadge` decides about the tick on the picture, not about `OrganizerBadge`, which every
  // organizer gets. The tick also needs a logo URL. It is chosen with a ternary because an empty
  // URL would otherwise end up as a bare string inside a View, which React Native does not allow.
  const { id, name, profilePictureUrl, showBadge } = organizer;
  const { isFollowing, press } = useFollowSuggestedOrganizer(organizer, isAuthenticated);
  // Android gets a larger size and a bolder font, but the line height is 22 on both platforms.
  const isAndroid = Platform.OS === 'android';

  return (
    <Card testID="organizer-card" w={160} p="$3" pt="$5" gap="$3" bg="$white" justifyContent="space-between">
      <VStack alignItems="center" gap="$1">
        <View>
          <OrganizerPicture name={name} url={profilePictureUrl} size="md" testIDs={PICTURE_IDS} />
          {profilePictureUrl && showBadge ? <VerifiedMark /> : null}
        </View>
        <Text
          mt="$1"
          size={isAndroid ? 'lg' : 'md'}
          lineHeight={22}
          fontFamily={isAndroid ? '$bold' : '$medium'}
          color={color.text.fgBase}
          textAlign="center"
          numberOfLines={lineLimit}
        >
          {name}
        </Text>
        <OrganizerBadge />
        <Text testID="organizer-event-context" size="xs" textAlign="center" numberOfLines={lineLimit}>
          {t('you attended their event')}
        </Text>
      </VStack>
      <FollowOrganizerButton
        testID="follow-button"
        w="100%"
        isFollowing={isFollowing}
        organizerName={name}
        onPress={press}
      />
      <Pressable
        testID="dismiss-button"
        accessibilityRole="button"
        accessibilityLabel={t('Dismiss organizer suggestion')}
        accessibilityHint={t('Removes this organizer card from suggestions')}
        position="absolute"
        top={8}
        right={8}
        hitSlop={12}
        onPress={() => onDismiss(id)}
      >
        <Icon as={icons.X} size="lg" color={color.text.fgBase} />
      </Pressable>
    </Card>
  );
}

/**
 * The tick itself says nothing to a screen reader, so the view is exposed as one image with a
 * label.
 */
function VerifiedMark() {
  const t = useT();
  return (
    <View
      testID="verified-badge"
      accessible
      accessibilityRole="image"
      accessibilityLabel={t('Verified organizer')}
      style={styles.verified}
    >
      <Text fontSize={9} lineHeight={11} color="$white" allowFontScaling={false}>
        ✓
      </Text>
    </View>
  );
}

/**
 * A radius of half the width makes a circle. The border of 1.5 leaves 13 of the 16 points inside,
 * just enough for the tick's line of 11; that is why the tick does not scale with the user's font
 * size.
 */
const styles = StyleSheet.create({
  verified: {
    position: 'absolute',
    right: -1,
    bottom: -1,
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderRadius: 8,
    borderColor: color.text.white,
    backgroundColor: color.text.blueSea,
  },
});
