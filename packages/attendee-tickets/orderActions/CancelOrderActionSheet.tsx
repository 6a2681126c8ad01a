/*
 * Shows a sheet with a question and one button to confirm. The caller holds the open state and
 * does the cancelling: the button calls `onCancel` alone, so closing the sheet afterwards is up to
 * the caller.
 */
import { SheetHeader, useT } from 'attendee-common';
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  Button,
  ButtonText,
  icons,
  Text,
} from 'pellucine';

interface Props {
  testID: string;
  isOpen: boolean;
  /**
   * Leaving the sheet without confirming ends here, and the order stays as it is.
   */
  onClose: () => void;
  /** The user is sure. */
  onCancel: () => void;
}

/** Asks before a free order is given back. */
export function CancelOrderActionSheet({ testID, isOpen, onClose, onCancel }: Props) {
  const t = useT();
  // Serves twice, as the visible heading and as the accessibility label of the sheet's content.
  const title = t('Cancel free order', { _context: 'Title of cancel order confirmation dialog' });
  return (
    <Actionsheet testID={testID} isOpen={isOpen} onClose={onClose}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel={title} alignItems="stretch" p="$4">
        <SheetHeader title={title} closeIcon={icons.custom.ActionClose} closeLabel="close" />
        <Text mt="$2" mb="$6">
          {t('Are you sure you want to cancel this order?', {
            _context: 'Description in cancel order confirmation dialog',
          })}
        </Text>
        <Button size="lg" onPress={onCancel}>
          <ButtonText>
            {t('Confirm cancellation', { _context: 'Cancel free order confirmation button' })}
          </ButtonText>
        </Button>
      </ActionsheetContent>
    </Actionsheet>
  );
}
