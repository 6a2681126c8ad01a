/*
 * Shows a block, set off by a divider, that asks whether to invite friends; the sharing itself is
 * left to InviteButton.
 */
import { useT } from 'attendee-common';
import { Divider, Text, VStack } from 'pellucine';
import { InviteButton } from './InviteButton';

export function InviteFriendsSuggestion() {
  const t = useT();
  return (
    <VStack space="lg" p="$4" alignItems="center">
      <Divider />
      <Text testID="invite-friends-suggestion-title" size="lg" fontFamily="$medium" textAlign="center">
        {t('Wanna invite some friends to Quorvia?')}
      </Text>
      <InviteButton buttonText={t('Send invite')} />
    </VStack>
  );
}
