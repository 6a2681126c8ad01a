/*
 * Asks for confirmation before the user stops following somebody or withdraws a request; one
 * `unfollow` mutation serves both. Confirming starts the mutation, shows the toast and closes the
 * sheet without waiting for the response. The parent owns the visibility, so both confirming and
 * cancelling end in its close handler.
 */
import { useOneAtATime, useT } from 'attendee-common';
import { Button, ButtonSpinner, ButtonText, Text, VStack } from 'pellucine';
import { useFollowingActions } from '../../data/relationships/useFollowingActions';
import { UserAvatar } from '../../friendCard/UserAvatar';
import { HEAP_EVENTS } from '../../telemetry/heapEvents';
import { trackEvent } from '../../telemetry/telemetry';
import { useToastNotification } from '../../toasts/useToastNotification';
import { BaseBottomSheet } from '../rows/BaseBottomSheet';

export type ConfirmationAction = 'unfollow' | 'cancelRequest';

interface Props {
  id: string;
  name: string;
  profilePictureUrl?: string;
  showUnfollowConfirmation: boolean;
  confirmationAction: ConfirmationAction;
  /**
   * Chooses the wording of the toast, whereas `confirmationAction` chooses the tracked events and
   * the button's label. The two have to agree.
   */
  isPendingFollowing: boolean;
  handleCloseUnfollowConfirmation: () => void;
}

export function ConfirmUnfollowActionSheet({
  id,
  name,
  profilePictureUrl,
  showUnfollowConfirmation,
  confirmationAction,
  isPendingFollowing,
  handleCloseUnfollowConfirmation,
}: Props) {
  const t = useT();
  const { unfollow } = useFollowingActions();
  const { showToast } = useToastNotification();
  const isUnfollow = confirmationAction === 'unfollow';

  const [confirm, isRunning] = useOneAtATime(async () => {
    const request = unfollow.mutateAsync(id);
    trackEvent({
      action: isUnfollow ? HEAP_EVENTS.UNFOLLOW_FRIEND_SUCCESS : HEAP_EVENTS.CANCEL_REQUEST_SUCCESS,
    });
    showToast({
      message: isPendingFollowing
        ? t('Request cancelled.')
        : t('No longer following {userName}.', { userName: name }),
    });
    handleCloseUnfollowConfirmation();
    // Waiting here keeps the action running until the response is in, so another press for the
    // same person can't send a second request meanwhile.
    await request;
  }, id);

  // Serves the "Cancel" button and the sheet's own ways of closing, so each dismissal is tracked.
  // `confirm` calls the close handler directly and so tracks no cancellation.
  function cancel() {
    trackEvent({
      action: isUnfollow ? HEAP_EVENTS.UNFOLLOW_FRIEND_CANCELLED : HEAP_EVENTS.CANCEL_REQUEST_CANCELLED,
    });
    handleCloseUnfollowConfirmation();
  }

  return (
    <BaseBottomSheet isOpen={showUnfollowConfirmation} onCloseHandler={cancel} accessibilityLabel={name}>
      <VStack space="lg" px="$2" pb="$2" alignItems="center">
        <UserAvatar size="xl" profilePictureUrl={profilePictureUrl} fallbackText={name} />
        <Text textAlign="center">
          {t("If you change your mind, you'll have to request to follow {name} again.", { name })}
        </Text>
        <VStack space="sm" w="$full">
          <Button gap={8} isDisabled={isRunning} onPress={confirm}>
            {isRunning && <ButtonSpinner />}
            <ButtonText>{isUnfollow ? t('Unfollow') : t('Cancel request')}</ButtonText>
          </Button>
          <Button variant="link" onPress={cancel}>
            <ButtonText>{t('Cancel')}</ButtonText>
          </Button>
        </VStack>
      </VStack>
    </BaseBottomSheet>
  );
}
