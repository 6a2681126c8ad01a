/*
 * Fills an empty tab with a heading and one button that leads on to another part of the app. The
 * category decides the heading, the label and the handler together; both handlers track the press
 * before they navigate.
 */
import { useNavigation } from '@react-navigation/native';
import { useMixedLinkTo, useT } from 'attendee-common';
import { Button, ButtonText, Heading, Icon, icons, ScrollView } from 'pellucine';
import { ChannelCategory } from '../../data/notifications/channels';
import { trackEvent } from '../../telemetry/telemetry';
import { HEAP_EVENTS } from '../telemetry/heapEvents';

const EXTERNAL_ROUTES = { home: 'home', friends: 'socialFriendManagement' } as const;

const PREVIOUS_PAGE = { previous_page: 'notifications_center' };

export function NoNotificationsView({ channel }: { channel: ChannelCategory }) {
  const t = useT();
  const navigation = useNavigation();
  const linkTo = useMixedLinkTo();

  // Leaves this screen before linking to home, so that it doesn't stay behind in the history. The
  // check covers a screen with nothing beneath it, where there is nothing to go back to.
  function findSomethingToDo() {
    trackEvent({ action: HEAP_EVENTS.FIND_SOMETHING_TO_DO_CLICKED, params: PREVIOUS_PAGE });
    if (navigation.canGoBack()) navigation.goBack();
    linkTo(`/${EXTERNAL_ROUTES.home}`);
  }

  function inviteFriends() {
    trackEvent({ action: HEAP_EVENTS.FIND_FRIENDS_CLICKED, params: PREVIOUS_PAGE });
    linkTo(`/${EXTERNAL_ROUTES.friends}`);
  }

  // Chosen as one tuple, so text and action can't get mixed up. Any category other than activity
  // gets the invitation.
  const [heading, label, onPress] =
    channel === ChannelCategory.ACTIVITY
      ? [t('Whatcha doing here?'), t('Find something to do'), findSomethingToDo]
      : [t('Get the party started'), t('Invite friends'), inviteFriends];
  return (
    <ScrollView contentContainerStyle={{ alignItems: 'center', paddingHorizontal: 16, paddingVertical: 40 }}>
      <Icon as={icons.Bell} size={32} mb={16} />
      <Heading textAlign="center" mb="$4">
        {heading}
      </Heading>
      <Button bg="$black" borderRadius="$full" onPress={onPress}>
        <ButtonText color="$white">{label}</ButtonText>
      </Button>
    </ScrollView>
  );
}
