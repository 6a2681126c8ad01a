import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  AuthenticationProvider,
  EventBookmarksProvider,
  type FeatureRootProps,
  FollowOrganizersProvider,
  HiddenEventsProvider,
  keepScreensInPlace,
  MixedNavigationContainer,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { OrganizerCollectionDetailsView } from './collectionDetails/OrganizerCollectionDetailsView';
import { OrganizerProfileErrorView } from './OrganizerProfileErrorView';
import type { OrganizerInfo } from './organizer/OrganizerInfo';
import { OrganizerCompletedEventsView } from './pastEvents/OrganizerCompletedEventsView';
import { OrganizerProfileView } from './profile/OrganizerProfileView';
import { OrganizerProfileProvider } from './provider/OrganizerProfileProvider';
import { type OrganizerProfileRoutes, ROUTES } from './Routes';

export interface OrganizerProfileProps extends FeatureRootProps {
  /** What the host knows of the organizer: at least the id. */
  organizer: OrganizerInfo;
}

const Stack = createNativeStackNavigator<OrganizerProfileRoutes>();

export function OrganizerProfile({ identifier, initialRoute, organizer }: OrganizerProfileProps) {
  return (
    <ThemeProvider>
      <MixedNavigationContainer
        // Another organizer starts afresh, its stack included: late responses for the former one are dropped.
        key={organizer.id}
        identifier={identifier}
        initialRoute={initialRoute ?? ROUTES.organizerProfile}
        linking={LINKING}
        fullScreenPages={FULL_SCREEN_PAGES}
      >
        <OrganizerProfileProvider initialOrganizerData={organizer}>
          <AuthenticationProvider>
            <HiddenEventsProvider>
              <FollowOrganizersProvider identifier={identifier ?? ''}>
                <EventBookmarksProvider identifier={identifier ?? ''}>
                  <OrganizerProfileStack />
                </EventBookmarksProvider>
              </FollowOrganizersProvider>
            </HiddenEventsProvider>
          </AuthenticationProvider>
        </OrganizerProfileProvider>
      </MixedNavigationContainer>
    </ThemeProvider>
  );
}

const LINKING = { prefixes: [] };

const FULL_SCREEN_PAGES = Object.values(ROUTES);

/** `getComponent` instead of `component`: a screen's code is evaluated when the screen is first shown. */
function OrganizerProfileStack() {
  return (
    <Stack.Navigator UNSTABLE_router={keepScreensInPlace} screenOptions={{ headerShown: false }}>
      <Stack.Screen
        name={ROUTES.organizerProfile}
        getComponent={() => OrganizerProfileView}
        options={({ route }) => ({ animation: route.params?.disableAnimation ? 'none' : 'default' })}
      />
      <Stack.Screen name={ROUTES.completedEvents} getComponent={() => OrganizerCompletedEventsView} />
      <Stack.Screen
        name={ROUTES.organizerProfileError}
        getComponent={() => OrganizerProfileErrorView}
        options={{ animation: 'none' }}
      />
      <Stack.Screen
        name={ROUTES.collectionDetails}
        getComponent={() => OrganizerCollectionDetailsView}
        // Another collection gets a screen of its own, or it would open on the page where the one in sight is.
        getId={({ params }) => params?.collectionId}
      />
    </Stack.Navigator>
  );
}
