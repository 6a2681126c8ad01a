/*
 * Shows action sheets of several heights and a modal, each behind a button. OpenedBy holds the
 * open flag and passes it on, together with a way to close, to a function that returns the
 * overlay. The overlay spreads both, and its items and buttons call the same onClose, so the flag
 * has one owner. Countries adds a search field and a virtualized list to that pattern.
 */
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  ActionsheetDragIndicator,
  ActionsheetDragIndicatorWrapper,
  ActionsheetItem,
  ActionsheetItemText,
  ActionsheetVirtualizedList,
  Button,
  ButtonText,
  Heading,
  Input,
  InputField,
  Modal,
  ModalBackdrop,
  ModalBody,
  ModalContent,
  Text,
} from 'pellucine';
import { type ReactNode, useState } from 'react';
import { Specimen, Specimens } from './Specimens';

/**
 * The sheets differ in what limits their height: nothing, one snap point, a maximum or two snap
 * points. The one that rests at 40 and 90 lists its points in rising order and has a backdrop of
 * lower opacity. Its text tells the user to drag the handle.
 */
export function SheetsSection() {
  return (
    <>
      <Specimens title="Action sheet">
        <OpenedBy name="A sheet of actions">
          {sheet => (
            <Actionsheet {...sheet}>
              <ActionsheetBackdrop />
              <ActionsheetContent accessibilityLabel="Profile picture">
                <Handle />
                {['Take photo', 'Choose from library', 'Delete'].map(action => (
                  <ActionsheetItem key={action} onPress={sheet.onClose}>
                    <ActionsheetItemText>{action}</ActionsheetItemText>
                  </ActionsheetItem>
                ))}
              </ActionsheetContent>
            </Actionsheet>
          )}
        </OpenedBy>
        <OpenedBy name="A list at 75 %">{sheet => <Countries {...sheet} snapPoints={[75]} />}</OpenedBy>
        <OpenedBy name="A list of at most $96">{sheet => <Countries {...sheet} maxHeight="$96" />}</OpenedBy>
        <OpenedBy name="Rests at 40 % and 90 %">
          {sheet => (
            <Actionsheet {...sheet} snapPoints={[40, 90]}>
              <ActionsheetBackdrop opacity={0.3} />
              <ActionsheetContent accessibilityLabel="Details">
                <Handle />
                <Heading>Details</Heading>
                <Text>Drag the handle up for more, down for less.</Text>
              </ActionsheetContent>
            </Actionsheet>
          )}
        </OpenedBy>
      </Specimens>
      <Specimens title="Modal">
        <OpenedBy name="A question">
          {modal => (
            <Modal {...modal}>
              <ModalBackdrop />
              <ModalContent accessibilityLabel="Leave the queue?">
                <ModalBody>
                  <Heading>Leave the queue?</Heading>
                  <Text my="$3">You lose your place in it.</Text>
                  <Button onPress={modal.onClose}>
                    <ButtonText>Stay</ButtonText>
                  </Button>
                </ModalBody>
              </ModalContent>
            </Modal>
          )}
        </OpenedBy>
      </Specimens>
    </>
  );
}

/**
 * What an overlay needs from its owner. The names match the props of Actionsheet and Modal, so the
 * object can be spread into either.
 */
interface Opened {
  isOpen: boolean;
  onClose: () => void;
}

/**
 * The function is called on every render, also while the flag is down, so the overlay stays
 * mounted and decides for itself what to draw. State inside it therefore outlives a closing.
 */
function OpenedBy({ name, children }: { name: string; children: (overlay: Opened) => ReactNode }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Specimen name="">
      <Button size="sm" variant="outline" borderColor="$lightBorderStrong" onPress={() => setOpen(true)}>
        <ButtonText>{name}</ButtonText>
      </Button>
      {children({ isOpen, onClose: () => setOpen(false) })}
    </Specimen>
  );
}

/**
 * One handle for all the sheets here, with a test id by which it can be found.
 */
function Handle() {
  return (
    <ActionsheetDragIndicatorWrapper testID="handle">
      <ActionsheetDragIndicator />
    </ActionsheetDragIndicatorWrapper>
  );
}

/**
 * Thirteen names become twenty-six entries, each followed by its overseas twin: "Malta", then
 * "Malta (overseas)". The split comes first, so the space in the added part does no harm. The
 * entries are used as keys and must not repeat.
 */
const countries =
  'Austria Belgium Canada Denmark Estonia France Germany Hungary Iceland Japan Kenya Latvia Malta'
    .split(' ')
    .flatMap(name => [name, `${name} (overseas)`]);

interface CountriesProps extends Opened {
  snapPoints?: number[];
  maxHeight?: '$96';
}

/**
 * maxHeight is taken out because it belongs to the content, while snapPoints stays in the rest and
 * goes to the sheet. The list is told that a row is 44 high, so it can place rows without
 * measuring: row 3 starts at 132. The item's own height has to stay at the same 44, or rows and
 * scroll positions drift apart.
 */
function Countries({ maxHeight, ...sheet }: CountriesProps) {
  // Filters the list on each change, whatever the case of the letters: "an" leaves Canada, France,
  // Germany, Iceland and Japan with their twins, ten rows. The component stays mounted when the
  // sheet closes, so the text is kept for the next opening.
  const [typed, setTyped] = useState('');
  return (
    <Actionsheet {...sheet}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel="Countries" maxHeight={maxHeight}>
        <Handle />
        <Input w="$full" mb="$2">
          <InputField
            placeholder="Search"
            accessibilityLabel="Search"
            value={typed}
            onChangeText={setTyped}
          />
        </Input>
        <ActionsheetVirtualizedList
          data={countries.filter(name => name.toLowerCase().includes(typed.toLowerCase()))}
          getItem={(data, index) => data[index]}
          getItemCount={(data: string[]) => data.length}
          getItemLayout={(_, index) => ({ length: 44, offset: 44 * index, index })}
          keyExtractor={name => name}
          renderItem={({ item }) => (
            <ActionsheetItem h={44} onPress={sheet.onClose}>
              <ActionsheetItemText>{item}</ActionsheetItemText>
            </ActionsheetItem>
          )}
        />
      </ActionsheetContent>
    </Actionsheet>
  );
}
