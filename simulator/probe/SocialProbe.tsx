/*
 * Shows one scrolling screen on which organizers can be followed and, for each simulated event,
 * the user's friends can be seen. The root wraps a stack of one screen in the theme, navigation
 * and follow providers, and the parts of the screen read them through hooks. Organizers and events
 * come from the simulator's services, while the parts for friends, contacts and following are the
 * app's own.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  ContactsPermissionsSheet,
  EventFriendsProvider,
  FollowOrganizersProvider,
  FriendsAttendingEventList,
  FriendsAttendingEventSummary,
  FriendsGoingProvider,
  getOrganizerRecommendations,
  MixedNavigationContainer,
  type OrganizerRecommendation,
  SeeIfFriendsAreGoing,
  storage,
  useContactSyncToast,
  useEventFriendsContext,
  useFollowOrganizer,
} from 'attendee-common';
import { Button, ButtonText, Heading, HStack, ScrollView, Text, ThemeProvider, VStack } from 'pellucine';
import { useState } from 'react';
import { events, organizers } from '../services';

/**
 * Made once at module level: a navigator created during rendering would be a new component each
 * time and would lose the state of its screens.
 */
const Stack = createNativeStackNavigator();

/** A root of the simulator's own: organizers to follow, and events with the user's friends. */
export function SocialProbe({ identifier = '' }: { identifier?: string }) {
  return (
    <ThemeProvider>
      <MixedNavigationContainer identifier={identifier}>
        <FollowOrganizersProvider identifier={identifier}>
          <Stack.Navigator screenOptions={{ title: 'Organizers and friends' }}>
            <Stack.Screen name="SocialProbe" component={SocialScreen} />
          </Stack.Navigator>
        </FollowOrganizersProvider>
      </MixedNavigationContainer>
    </ThemeProvider>
  );
}

function SocialScreen() {
  useContactSyncToast();
  return (
    <ScrollView>
      <VStack space="lg" p="$4">
        {Object.values(organizers).map(({ id, name }) => (
          <Organizer key={id} id={id} name={name} />
        ))}
        <Recommendations />
        {Object.values(events).map(({ id, title }) => (
          <VStack key={id}>
            <Heading size="sm">{title}</Heading>
            <FriendsGoingProvider>
              <EventFriendsProvider eventId={id}>
                <Friends />
              </EventFriendsProvider>
            </FriendsGoingProvider>
          </VStack>
        ))}
        {/* The app says thanks for it when the screen next comes into view. */}
        <Button variant="outline" onPress={() => storage.set('HasSyncedOnce', 'true')}>
          <ButtonText>Finish a first contact sync</ButtonText>
        </Button>
      </VStack>
    </ScrollView>
  );
}

function Organizer({ id, name }: { id: string; name: string }) {
  const { isFollowing, toggleFollow } = useFollowOrganizer(id);
  const [failure, setFailure] = useState('');
  // Names what the next press does, not the present state. Together with the organizer's name it
  // tells the buttons apart for accessibility.
  const action = isFollowing ? 'Unfollow' : 'Follow';

  // Clears the old message first, so a retry doesn't show a past failure while it is under way.
  // The rejection is caught here because the button ignores the promise that `toggle` returns.
  async function toggle() {
    setFailure('');
    await toggleFollow('org-profile').catch(error => setFailure(error.message));
  }

  return (
    <HStack alignItems="center" justifyContent="space-between">
      <VStack flexShrink={1}>
        <Text>{name}</Text>
        {failure !== '' && <Text size="sm">{failure}</Text>}
      </VStack>
      <Button
        size="sm"
        variant={isFollowing ? 'outline' : 'solid'}
        accessibilityLabel={`${action} ${name}`}
        onPress={toggle}
      >
        <ButtonText>{action}</ButtonText>
      </Button>
    </HStack>
  );
}

function Friends() {
  const { hasContacts } = useEventFriendsContext();
  // Only a definite `false` leads to the request for contacts; another value, such as undefined,
  // shows the friends. Each event has its own provider, so this is decided per event.
  return hasContacts === false ? (
    <>
      <SeeIfFriendsAreGoing />
      <ContactsPermissionsSheet />
    </>
  ) : (
    <>
      <FriendsAttendingEventSummary moreFriendsLabelEnabled />
      <FriendsAttendingEventList />
    </>
  );
}

function Recommendations() {
  // Empty until the button is pressed; each later answer replaces the list rather than adding to
  // it.
  const [recommendations, setRecommendations] = useState<OrganizerRecommendation[]>([]);
  return (
    <>
      <Button variant="outline" onPress={async () => setRecommendations(await getOrganizerRecommendations())}>
        <ButtonText>Recommend organizers</ButtonText>
      </Button>
      {recommendations.map(({ organizerId, organizerName, eventName, showBadge }) => (
        <Text key={organizerId}>{`${organizerName}${showBadge ? ' ✓' : ''}, after ${eventName}`}</Text>
      ))}
    </>
  );
}
