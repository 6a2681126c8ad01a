import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  Heading,
  ScrollView,
  Text,
  VStack,
} from 'pellucine';
import type { ReactNode } from 'react';
import { SheetCloseButton } from '../../components/sheets/SheetCloseButton';

interface ReminderSheetProps {
  isOpen: boolean;
  /** The close control, or a dismissal by the user. */
  onClose: () => void;
  /** Heights in percent of the screen; without them the sheet is as high as its content. */
  snapPoints?: readonly number[];
  title: string;
  text: string;
  /** The user's ways to answer. */
  children: ReactNode;
}

/** The sheet in which the app asks the user for something. */
export function ReminderSheet({ isOpen, onClose, snapPoints, title, text, children }: ReminderSheetProps) {
  return (
    <Actionsheet isOpen={isOpen} onClose={onClose} snapPoints={snapPoints}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel={title} p="$0">
        <ScrollView w="$full" bounces={false} contentContainerStyle={{ gap: 16, padding: 16 }}>
          <SheetCloseButton alignSelf="flex-end" />
          <VStack space="sm">
            <Heading>{title}</Heading>
            <Text>{text}</Text>
          </VStack>
          <VStack space="sm">{children}</VStack>
        </ScrollView>
      </ActionsheetContent>
    </Actionsheet>
  );
}
