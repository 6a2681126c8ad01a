/*
 * Asks the user to confirm before a step is skipped. Whether the sheet is open is kept in the
 * surrounding `ConfirmSkipProvider`, so the header can open it while this component closes it.
 * Staying, skipping, closing the sheet and the screen losing focus all lower that one flag, and
 * only skipping also runs `skipAction`.
 */
import { useNavigation } from '@react-navigation/native';
import { useT } from 'attendee-common';
import { Button, ButtonText, Heading, VStack } from 'pellucine';
import { useEffect } from 'react';
import { BaseBottomSheet } from '../../friends/rows/BaseBottomSheet';
import { useConfirmSkip } from './ConfirmSkipProvider';

export function ConfirmSkipBottomSheet({ skipAction }: { skipAction: () => void }) {
  const t = useT();
  const title = t('Connecting with friends helps you discover more to do together.');
  const { showConfirmSkipBottomSheet, handleCloseConfirmSkip } = useConfirmSkip();
  const navigation = useNavigation();

  // A response can move the stack on while the sheet is open, and the next step's sheet would follow the same flag.
  useEffect(
    () => navigation.addListener('blur', handleCloseConfirmSkip),
    [navigation, handleCloseConfirmSkip],
  );

  // Lowers the flag before acting, because the whole stack shares it and `skipAction` may leave
  // this screen.
  function skip() {
    handleCloseConfirmSkip();
    skipAction();
  }

  return (
    <BaseBottomSheet
      accessibilityLabel={title}
      isOpen={showConfirmSkipBottomSheet}
      onCloseHandler={handleCloseConfirmSkip}
    >
      <ConfirmSkipContent title={title} handleSkip={skip} handleClose={handleCloseConfirmSkip} />
    </BaseBottomSheet>
  );
}

/**
 * Gets its handlers as props and does not read the context itself. The prominent button keeps the
 * user in the flow, and the plain link skips.
 */
function ConfirmSkipContent({
  title,
  handleSkip,
  handleClose,
}: {
  title: string;
  handleSkip: () => void;
  handleClose: () => void;
}) {
  const t = useT();
  return (
    <VStack space="sm" px="$2" pb="$2">
      <Heading testID="confirm_skip_sheet_title" mb="$4">
        {title}
      </Heading>
      <Button testID="cancel_skip_button" size="lg" rounded="$full" onPress={handleClose}>
        <ButtonText>{t('Find your friends')}</ButtonText>
      </Button>
      <Button testID="confirm_skip_button" size="lg" variant="link" onPress={handleSkip}>
        <ButtonText>{t('No thanks')}</ButtonText>
      </Button>
    </VStack>
  );
}
