/*
 * Frames its children as a sheet from the bottom, with a close button above a scrolling area. It
 * keeps no state: dismissing the sheet and pressing the button both just call `onCloseHandler`,
 * and the sheet stays open until the caller turns `isOpen` to false.
 */
import { useT } from 'attendee-common';
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  Button,
  ButtonIcon,
  icons,
  ScrollView,
} from 'pellucine';
import type { ReactNode } from 'react';

interface Props {
  isOpen: boolean;
  onCloseHandler: () => void;
  accessibilityLabel: string;
  children: ReactNode;
}

export function BaseBottomSheet({ isOpen, onCloseHandler, accessibilityLabel, children }: Props) {
  const t = useT();
  return (
    <Actionsheet isOpen={isOpen} onClose={onCloseHandler}>
      <ActionsheetBackdrop opacity={0.3} />
      <ActionsheetContent accessibilityLabel={accessibilityLabel}>
        <Button
          testID="close-button"
          variant="link"
          alignSelf="flex-end"
          accessibilityLabel={t('Close')}
          onPress={onCloseHandler}
        >
          <ButtonIcon as={icons.X} />
        </Button>
        <ScrollView w="$full" bounces={false}>
          {children}
        </ScrollView>
      </ActionsheetContent>
    </Actionsheet>
  );
}
