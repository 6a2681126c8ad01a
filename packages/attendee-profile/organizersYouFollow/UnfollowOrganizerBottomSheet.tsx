/*
 * Offers the single action of unfollowing, in a sheet that the parent controls. It does not know
 * which organizer is meant.
 */
import { SheetCloseButton, useT } from 'attendee-common';
import { Actionsheet, ActionsheetBackdrop, ActionsheetContent, icons, VStack } from 'pellucine';
import { ActionItem } from '../accountTab/menu/ActionItem';

interface Props {
  isOpen: boolean;
  onClose: () => void;
  /**
   * Pressing the item does not close the sheet by itself; the parent has to set `isOpen` to false.
   */
  onUnfollow: () => void;
}

export function UnfollowOrganizerBottomSheet({ isOpen, onClose, onUnfollow }: Props) {
  const t = useT();
  // Used twice: as the sheet's spoken label and as the item's text.
  const title = t('Unfollow organizer');
  return (
    <Actionsheet isOpen={isOpen} onClose={onClose}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel={title}>
        <SheetCloseButton alignSelf="flex-end" m="$2" />
        <VStack w="$full" px="$2" pb="$2">
          <ActionItem title={title} leftIcon={icons.custom.ActionUndo} onPress={onUnfollow} />
        </VStack>
      </ActionsheetContent>
    </Actionsheet>
  );
}
