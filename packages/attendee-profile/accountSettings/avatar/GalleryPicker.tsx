/*
 * Lists the ways to change the picture in an action sheet and ties each to a handler of
 * `useGalleryPicker`. The caller owns the open state. The hook gets the same closing function as
 * the sheet, because its handlers close the sheet themselves when they go ahead.
 */
import { useT } from 'attendee-common';
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  ActionsheetDragIndicator,
  ActionsheetDragIndicatorWrapper,
  ActionsheetItem,
  ActionsheetItemText,
  Heading,
} from 'pellucine';
import { Platform } from 'react-native';
import { useGalleryPicker } from './useGalleryPicker';

interface Props {
  /** Whether there is a picture to delete. */
  hasPicture: boolean;
  showActionsheet: boolean;
  /**
   * Serves the Cancel item, the sheet's own closing and the hook, so it must bear being called
   * when the sheet is already closed.
   */
  handleCloseActionSheet: () => void;
}

export function GalleryPicker({ hasPicture, showActionsheet, handleCloseActionSheet }: Props) {
  const t = useT();
  const { handleLaunchCamera, handleLaunchImageLibrary, deleteUserProfileImage } =
    useGalleryPicker(handleCloseActionSheet);
  const sheetTitle = t('Update picture');
  // Four items on Android, three elsewhere. The translated title is also the React key, so no two
  // titles may be the same in any language.
  const items = [
    // On iOS the app takes no photos.
    ...(Platform.OS === 'android' ? [{ title: t('Take photo'), onPress: handleLaunchCamera }] : []),
    { title: t('Choose from library'), onPress: handleLaunchImageLibrary },
    { title: t('Delete'), onPress: deleteUserProfileImage, disabled: !hasPicture },
    { title: t('Cancel'), onPress: handleCloseActionSheet },
  ];

  return (
    <Actionsheet isOpen={showActionsheet} onClose={handleCloseActionSheet}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel={sheetTitle}>
        <ActionsheetDragIndicatorWrapper>
          <ActionsheetDragIndicator />
        </ActionsheetDragIndicatorWrapper>
        <Heading alignSelf="flex-start" p="$3">
          {sheetTitle}
        </Heading>
        {items.map(({ title, disabled, onPress }) => (
          <ActionsheetItem key={title} disabled={disabled} onPress={onPress}>
            <ActionsheetItemText color={disabled ? '$lightTertiary' : '$fgLightBase'}>
              {title}
            </ActionsheetItemText>
          </ActionsheetItem>
        ))}
      </ActionsheetContent>
    </Actionsheet>
  );
}
