import {
  AuthenticationProvider,
  EventBookmarksProvider,
  type FeatureRootProps,
  MixedNavigationContainer,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { SavedEventsNavigationStack } from './SavedEventsNavigationStack';

export function SavedEventsStandaloneScreen({ identifier, initialRoute }: FeatureRootProps) {
  return (
    <ThemeProvider>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <EventBookmarksProvider identifier={identifier ?? ''}>
          <MixedNavigationContainer initialRoute={initialRoute} identifier={identifier} linking={LINKING}>
            <AuthenticationProvider>
              <SavedEventsNavigationStack />
            </AuthenticationProvider>
          </MixedNavigationContainer>
        </EventBookmarksProvider>
      </SafeAreaProvider>
    </ThemeProvider>
  );
}

const LINKING = { prefixes: [], config: { screens: { SavedEvents: 'saved' } } };
