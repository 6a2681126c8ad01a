/*
 * Builds the root component of the Discover feature: nested context providers around one
 * navigation container, with the stack of screens at the centre. The props fan out from here:
 * initialRoute becomes the container's first navigation state, the identifier goes to the
 * container and two providers, and the deep link goes into a context. Focus travels the other way,
 * from a tracker inside the container up to state held here, then down again into the container's
 * full-screen pages. The nesting order matters, since a provider can read only the contexts above
 * it.
 */
import {
  AuthenticationProvider,
  EventBookmarksProvider,
  type FeatureRootProps,
  FollowOrganizersProvider,
  HiddenEventsProvider,
  initI18n,
  type Linking,
  MixedNavigationContainer,
  MuteProvider,
  VideoPauseProvider,
} from 'attendee-common';
import { ThemeProvider } from 'pellucine';
import { useEffect, useState } from 'react';
import { UseCasesProvider } from './feed/useCases/UseCasesProvider';
import { LocationProvider } from './location/LocationProvider';
import { NotificationReminder } from './reminders/NotificationReminder';
import { ReminderProvider } from './reminders/ReminderProvider';
import { BackgroundContactSyncProvider } from './root/BackgroundContactSyncProvider';
import { DiscoveryStack } from './root/DiscoveryStack';
import { getFullScreenPages } from './root/getFullScreenPages';
import { getInitialState } from './root/getInitialState';
import { HomeScreenFocusTracker } from './root/HomeScreenFocusTracker';
import { LoginSessionTracker } from './root/LoginSessionTracker';
import { OnLoadLocationTracker } from './root/OnLoadLocationTracker';
import { runStartJobs } from './root/runStartJobs';
import { type DeepLinkProps, useDeepLinkValue } from './root/useDeepLinkValue';
import { DeepLinkContext } from './search/state/DeepLinkContext';
import { SearchProvider } from './search/state/SearchProvider';

// Runs when the module is first loaded, after the imports above and before Discovery can render.
initI18n();

export type DiscoveryProps = FeatureRootProps & DeepLinkProps;

/**
 * Kept outside the component so that the container gets the same object on each render.
 */
const LINKING: Linking = { prefixes: [] };

export function Discovery(props: DiscoveryProps) {
  const { initialRoute, identifier } = props;
  const deepLink = useDeepLinkValue(props);
  // The initializer counts for the first render only; a later change of initialRoute leaves the
  // navigation state alone.
  const [initialState] = useState(() => getInitialState(initialRoute));
  // Starts as true, so the full-screen pages are computed as for a focused home screen until the
  // tracker first reports.
  const [hasFocus, setHasFocus] = useState(true);

  // Runs after the first commit of each mount. The arrow passes on the result of runStartJobs, so
  // a function returned there would serve as the cleanup on unmount.
  useEffect(() => runStartJobs(), []);

  return (
    <ThemeProvider>
      <HiddenEventsProvider>
        <VideoPauseProvider>
          <LocationProvider>
            <BackgroundContactSyncProvider>
              <MixedNavigationContainer
                initialState={initialState}
                identifier={identifier}
                fullScreenPages={getFullScreenPages(hasFocus)}
                linking={LINKING}
              >
                <AuthenticationProvider>
                  <EventBookmarksProvider identifier={identifier ?? ''}>
                    <FollowOrganizersProvider identifier={identifier ?? ''}>
                      <ReminderProvider>
                        <MuteProvider>
                          <DeepLinkContext value={deepLink}>
                            <UseCasesProvider>
                              <SearchProvider>
                                <OnLoadLocationTracker />
                                <LoginSessionTracker />
                                <HomeScreenFocusTracker onFocusChange={setHasFocus} />
                                <DiscoveryStack />
                                <NotificationReminder />
                              </SearchProvider>
                            </UseCasesProvider>
                          </DeepLinkContext>
                        </MuteProvider>
                      </ReminderProvider>
                    </FollowOrganizersProvider>
                  </EventBookmarksProvider>
                </AuthenticationProvider>
              </MixedNavigationContainer>
            </BackgroundContactSyncProvider>
          </LocationProvider>
        </VideoPauseProvider>
      </HiddenEventsProvider>
    </ThemeProvider>
  );
}
