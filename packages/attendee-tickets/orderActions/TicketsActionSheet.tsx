/*
 * Narrows an order's attendees to those with a ticket code and shows a row to press for each. The
 * place in the full list travels with each attendee, through the filter, into the row's number and
 * on to `onSelectTicket`. The caller holds the open state and says through `actionText` what the
 * choice is for.
 */
import { SheetHeader, useT } from 'attendee-common';
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  ActionsheetItem,
  Icon,
  icons,
  ScrollView,
  Text,
  View,
} from 'pellucine';
import type { ClientAttendee } from '../data/orders/ClientOrder';
import { getFullName } from './getFullName';
import { ticketCode } from './ticketCode';

interface Props {
  testID?: string;
  isOpen: boolean;
  onClose: () => void;
  /**
   * Expects the order's whole list, not one filtered beforehand, because numbers and indexes are
   * counted from it.
   */
  attendees: readonly ClientAttendee[];
  /** Gets the ticket's place in `attendees`, where those without a code count, too. */
  onSelectTicket: (attendee: ClientAttendee, index: number) => void;
  /** What the chosen ticket is for. */
  actionText: string;
}

/** Lets the user choose one of an order's tickets that have a code. */
export function TicketsActionSheet({
  testID,
  isOpen,
  onClose,
  attendees,
  onSelectTicket,
  actionText,
}: Props) {
  const t = useT();
  // The index is attached before the filter; afterwards it would be the place among the choices.
  // If the second of three attendees has no code, indexes 0 and 2 remain and the rows read 1 and
  // 3.
  const choices = attendees
    .map((attendee, index) => ({ attendee, index }))
    .filter(({ attendee }) => ticketCode(attendee));

  return (
    <Actionsheet isOpen={isOpen} onClose={onClose}>
      <ActionsheetBackdrop />
      <ActionsheetContent testID={testID} accessibilityLabel={actionText} maxHeight="40%" px="$4">
        <View w="$full" py="$2">
          <SheetHeader title={actionText} closeIcon={icons.custom.ActionClose} closeLabel={t('close')} />
        </View>
        <ScrollView w="$full" flexGrow={0} alwaysBounceVertical={false}>
          {choices.map(({ attendee, index }) => (
            <ActionsheetItem key={attendee.id} px="$0" onPress={() => onSelectTicket(attendee, index)}>
              <Icon as={icons.custom.SymbolQrCode} size={24} mr="$3" />
              <Text flexShrink={1}>
                {`${t('Ticket ')} ${index + 1}  ·  ${getFullName(attendee.profile) ?? ''}`}
              </Text>
            </ActionsheetItem>
          ))}
        </ScrollView>
      </ActionsheetContent>
    </Actionsheet>
  );
}
