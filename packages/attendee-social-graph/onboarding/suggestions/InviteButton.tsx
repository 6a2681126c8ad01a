import { Button, ButtonText } from 'pellucine';
import { shareInviteLink } from '../../friends/shareInviteLink';

export function InviteButton({ buttonText }: { buttonText: string }) {
  return (
    <Button testID="invite-friends-button" size="lg" px="$8" onPress={() => shareInviteLink()}>
      <ButtonText>{buttonText}</ButtonText>
    </Button>
  );
}
