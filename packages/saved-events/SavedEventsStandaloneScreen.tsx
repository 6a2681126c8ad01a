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
        <MixedNavigationContainer initialRoute={initialRoute} identifier={identifier} linking={LINKING}>
          <EventBookmarksProvider identifier={identifier ?? ''}>
            <AuthenticationProvider>
              <SavedEventsNavigationStack />
            </AuthenticationProvider>
          </EventBookmarksProvider>
        </MixedNavigationContainer>
      </SafeAreaProvider>
    </ThemeProvider>
  );
}

const LINKING = { prefixes: [], config: { screens: { SavedEvents: 'saved' } } };
