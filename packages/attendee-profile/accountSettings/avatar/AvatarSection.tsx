/*
 * Shows the user's picture with a link below it, and both open the same sheet for changing it. The
 * `localAvatar` of the profile context, which `useGalleryPicker` sets, tells what is under way:
 * null stands for no change, and one special value for a deletion, which darkens the picture under
 * a spinner.
 */
import { LoadingSpinner, useT } from 'attendee-common';
import { Center, Pressable, Text } from 'pellucine';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProfileAvatar } from '../../avatars/ProfileAvatar';
import { useProfileContext } from '../../data/account/ProfileContext';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { GalleryPicker } from './GalleryPicker';

interface Props {
  firstName: string;
  lastName: string;
  /**
   * Undefined when there is no picture, which disables the deletion in the sheet.
   */
  avatarUrl?: string;
}

/** The user's picture. A new one shows at once, so only a deletion needs a spinner. */
export function AvatarSection(user: Props) {
  const t = useT();
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { localAvatar } = useProfileContext();
  // A new picture and a deletion both count, so neither button opens the sheet until the local
  // avatar is null again.
  const isBusy = localAvatar !== null;

  function openSheet() {
    trackEvent({ action: HEAP_EVENTS.OPEN_EDIT_PICTURE });
    setIsSheetOpen(true);
  }

  return (
    <Center gap={8}>
      <Pressable
        accessibilityRole="imagebutton"
        accessibilityLabel={t('Profile picture')}
        disabled={isBusy}
        onPress={openSheet}
      >
        <ProfileAvatar {...user} />
        {localAvatar === '' && (
          <View style={styles.deleting}>
            <LoadingSpinner size="large" color="$white" />
          </View>
        )}
      </Pressable>
      <Pressable accessibilityRole="button" hitSlop={13} disabled={isBusy} onPress={openSheet}>
        <Text underline>{t('Update picture')}</Text>
      </Pressable>
      <GalleryPicker
        hasPicture={user.avatarUrl !== undefined}
        showActionsheet={isSheetOpen}
        handleCloseActionSheet={() => setIsSheetOpen(false)}
      />
    </Center>
  );
}

/**
 * A radius of 48 is half of the 96 that the skeleton gives the picture, so the dark layer is a
 * circle on a square of that size.
 */
const styles = StyleSheet.create({
  deleting: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 48,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});
