/*
 * Mounts the saved events as a root of their own, with theme, navigation, bookmarks and
 * authentication around the stack. The stack reads the sign-in state, so it has to stay inside the
 * authentication provider.
 */
import {
  AuthenticationProvider,
  EventBookmarksProvider,
  type FeatureRootProps,
  MixedNavigationContainer,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { SavedEventsNavigationStack } from './SavedEventsNavigationStack';

export function SavedEventsStandaloneScreen({ identifier, initialRoute }: FeatureRootProps) {
  return (
    <ThemeProvider>
      <MixedNavigationContainer initialRoute={initialRoute} identifier={identifier} linking={LINKING}>
        <EventBookmarksProvider identifier={identifier ?? ''}>
          <AuthenticationProvider>
            <SavedEventsNavigationStack />
          </AuthenticationProvider>
        </EventBookmarksProvider>
      </MixedNavigationContainer>
    </ThemeProvider>
  );
}

/**
 * The path 'saved' opens the route `SavedEvents`, a key that has to match the stack's screen name.
 */
const LINKING = { prefixes: [], config: { screens: { SavedEvents: 'saved' } } };
