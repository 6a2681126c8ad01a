/*
 * Shares an invite link from behind a press guard; the void discards the promise, so the guard
 * gets nothing to wait for.
 */
import { usePressGuard } from 'attendee-common';
import { Button, ButtonText } from 'pellucine';
import { shareInviteLink } from '../../friends/shareInviteLink';

export function InviteButton({ buttonText }: { buttonText: string }) {
  const invite = usePressGuard(() => void shareInviteLink());
  return (
    <Button testID="invite-friends-button" size="lg" px="$8" onPress={invite}>
      <ButtonText>{buttonText}</ButtonText>
    </Button>
  );
}
