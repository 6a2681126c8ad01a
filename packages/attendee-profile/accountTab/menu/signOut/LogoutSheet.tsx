/*
 * Draws the sheet that asks for confirmation before signing out. It holds no state and neither
 * signs out nor closes by itself: the parent passes isOpen and acts on the two callbacks.
 */
import { SheetCloseButton, useT } from 'attendee-common';
import {
  Actionsheet,
  ActionsheetBackdrop,
  ActionsheetContent,
  Button,
  ButtonText,
  Heading,
  icons,
  ScrollView,
  Text,
  VStack,
} from 'pellucine';

interface LogoutSheetProps {
  isOpen: boolean;
  /**
   * Runs for the Cancel button and also as the sheet's onClose, so the parent has to set isOpen to
   * false in it for either way out.
   */
  onCancel: () => void;
  /**
   * Runs for the red button only.
   */
  onConfirm: () => void;
}

export function LogoutSheet({ isOpen, onCancel, onConfirm }: LogoutSheetProps) {
  const t = useT();
  // Used twice, as the visible heading and as the accessibility label of the sheet's content, so
  // both say the same.
  const title = t('Are you sure you want to sign out?');
  return (
    <Actionsheet isOpen={isOpen} onClose={onCancel}>
      <ActionsheetBackdrop />
      <ActionsheetContent accessibilityLabel={title} p="$0">
        <ScrollView w="$full" bounces={false} contentContainerStyle={{ gap: 16, padding: 16 }}>
          <SheetCloseButton icon={icons.custom.ActionClose} alignSelf="flex-end" />
          <Heading fontFamily="$medium" $android-fontFamily="$bold">
            {title}
          </Heading>
          <Text>{t("You'll no longer receive notifications or personalized recommendations.")}</Text>
          <VStack space="sm">
            <Button size="lg" bg="$red600" $active-bg="$red700" $hover-bg="$red700" onPress={onConfirm}>
              <ButtonText color="$white">{t('Continue to sign out')}</ButtonText>
            </Button>
            <Button size="lg" variant="outline" onPress={onCancel}>
              <ButtonText>{t('Cancel')}</ButtonText>
            </Button>
          </VStack>
        </ScrollView>
      </ActionsheetContent>
    </Actionsheet>
  );
}
