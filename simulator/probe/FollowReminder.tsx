/*
 * Tries out the organizer reminder and the recommendations on one screen. The root supplies
 * navigation, authentication and the followed organizers, on which the hooks below it draw. The
 * screen shows the number of followed organizers, loads recommendations on request and ends with
 * the reminder. The reminder proposes whatever its data hook returns, and remembers the answer so
 * that the sheet closes.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  AuthenticationProvider,
  FollowOrganizerReminderSheet,
  FollowOrganizersProvider,
  getOrganizerRecommendations,
  MixedNavigationContainer,
  type OrganizerRecommendation,
  setFollowOrganizerReminderSeen,
  useFollowedOrganizers,
  useFollowOrganizerReminderActions,
  useFollowOrganizerReminderData,
  useFollowOrganizerToast,
} from 'attendee-common';
import { Button, ButtonText, ScrollView, Text, ThemeProvider } from 'pellucine';
import { useState } from 'react';

const Stack = createNativeStackNavigator();

/** A root of the simulator's own: asks the user to follow an organizer as soon as there is one to propose. */
export function FollowReminder({ identifier = '' }: { identifier?: string }) {
  return (
    <ThemeProvider>
      <MixedNavigationContainer identifier={identifier}>
        <AuthenticationProvider>
          <FollowOrganizersProvider identifier={identifier}>
            <Stack.Navigator screenOptions={{ title: 'Organizers to follow' }}>
              <Stack.Screen name="FollowReminder" component={Proposals} />
            </Stack.Navigator>
          </FollowOrganizersProvider>
        </AuthenticationProvider>
      </MixedNavigationContainer>
    </ThemeProvider>
  );
}

function Proposals() {
  const { followedOrganizerIds } = useFollowedOrganizers();
  // Stays empty until the button is pressed; each later response replaces the whole list.
  const [recommendations, setRecommendations] = useState<OrganizerRecommendation[]>([]);
  return (
    <ScrollView contentContainerStyle={{ padding: 16, gap: 12 }}>
      <Text>{`Followed: ${followedOrganizerIds.length}`}</Text>
      <Button variant="outline" onPress={async () => setRecommendations(await getOrganizerRecommendations())}>
        <ButtonText>Recommend organizers</ButtonText>
      </Button>
      {recommendations.map(({ organizerId, organizerName, eventName, showBadge }) => (
        <Text key={organizerId}>{`${organizerName}${showBadge ? ' ✓' : ''}, after ${eventName}`}</Text>
      ))}
      <Reminder />
    </ScrollView>
  );
}

function Reminder() {
  const { eventName, organizerId, organizerName, organizerLogoUrl, showBadge, loading } =
    useFollowOrganizerReminderData();
  const { followOrganizer, isProcessing } = useFollowOrganizerReminderActions();
  const { showToast } = useFollowOrganizerToast();
  // Holds the answered organizer's id instead of a flag. After an answer for "1" the sheet stays
  // closed while the hook proposes "1", and opens again once it proposes "2". Before the first
  // answer it is undefined, which equals no id, so the sheet starts open.
  const [answeredId, setAnsweredId] = useState<string>();

  // The sheet needs all three values; a missing or empty one leaves just a text. The return has to
  // come after the hooks, which React expects in the same order in every render.
  if (!eventName || !organizerId || !organizerName) {
    return <Text>{loading ? 'Looking for an organizer' : 'Nobody to propose'}</Text>;
  }

  // Id and name come as arguments because TypeScript doesn't carry the check above into a function
  // declaration, where both could still be undefined.
  async function follow(id: string, name: string) {
    try {
      // Awaited, so that the toast reports success only after the follow has gone through; a
      // rejection leads to the error toast.
      await followOrganizer(id);
      showToast({ type: 'followed', name, imageUrl: organizerLogoUrl, showBadge });
    } catch {
      showToast({ type: 'error' });
    }
    // Reached after success and failure alike, so a failed follow closes the sheet too.
    setAnsweredId(id);
  }

  async function dismiss(id: string) {
    // The sheet closes only after this has resolved; if it rejects, the id isn't recorded and the
    // sheet stays open. Closing the sheet takes this path as well, so it counts as a dismissal.
    await setFollowOrganizerReminderSeen(id);
    setAnsweredId(id);
  }

  return (
    <FollowOrganizerReminderSheet
      showSheet={organizerId !== answeredId}
      eventName={eventName}
      organizerName={organizerName}
      organizerLogoUrl={organizerLogoUrl}
      showBadge={showBadge}
      isLoading={isProcessing}
      onFollow={() => follow(organizerId, organizerName)}
      onDismiss={() => dismiss(organizerId)}
      onClose={() => dismiss(organizerId)}
    />
  );
}
