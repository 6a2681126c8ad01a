import { useT } from 'attendee-common';
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  Button,
  ButtonText,
  Heading,
  Icon,
  icons,
  Pressable,
  Text,
} from 'pellucine';
import { StyleSheet } from 'react-native';

interface Props {
  testID: string;
  isOpen: boolean;
  onClose: () => void;
  /** The user is sure. */
  onCancel: () => void;
}

/** Asks before a free order is given back. */
export function CancelOrderActionSheet({ testID, isOpen, onClose, onCancel }: Props) {
  const t = useT();
  const title = t('Cancel free order', { _context: 'Title of cancel order confirmation dialog' });
  return (
    <Actionsheet testID={testID} isOpen={isOpen} onClose={onClose}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel={title} alignItems="stretch" p="$4">
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="close"
          onPress={() => onClose()}
          style={styles.close}
        >
          <Icon as={icons.custom.ActionClose} size={24} />
        </Pressable>
        <Heading>{title}</Heading>
        <Text my="$4">
          {t('Are you sure you want to cancel this order?', {
            _context: 'Description in cancel order confirmation dialog',
          })}
        </Text>
        <Button size="lg" onPress={() => onCancel()}>
          <ButtonText>
            {t('Confirm cancellation', { _context: 'Cancel free order confirmation button' })}
          </ButtonText>
        </Button>
      </ActionsheetContent>
    </Actionsheet>
  );
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-end', width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
