/*
 * Gathers what the feed needs at start and leaves `flags` undefined until a first run has
 * succeeded. A run asks for the sign-in state, the flags and the experiment in parallel, sets up
 * the use cases with the answers, and publishes the flags last. A failure opens the error screen,
 * whose retry is the same `setUp`. Sign-in events update the state at any time, and can also make
 * a check in progress ask again.
 */
import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import {
  Authentication,
  ExperimentsClient,
  getFeatureFlag,
  isExperimentEnabled,
  Logger,
  useStableCallback,
} from 'attendee-common';
import { useEffect, useRef, useState } from 'react';
import { useAnnouncement } from '../announcement/useAnnouncement';
import { USE_CASES_EXPERIMENT } from '../config/experiments';
import { type FeatureFlagDefinition, FeatureFlags } from '../config/FeatureFlags';
import type { DiscoveryRoutes } from '../DiscoveryRoutes';
import { setUpUseCases } from '../feed/useCases/setUpUseCases';
import { useUseCasesStore } from '../feed/useCases/UseCasesProvider';
import { atNextVisit } from '../feed/visits/nextVisit';

const HOME_FLAGS = [
  'enableHolisticBucketFetch',
  'enableFeedCache',
  'enableFeedPullToRefresh',
  'enableFeedAds',
  'enableNLSearch',
] as const;

export type HomeFlags = Record<(typeof HOME_FLAGS)[number], boolean>;

/** What the feed waits for at start: the sign-in state, the feature flags and the use cases. */
export function useHomeSetup(initialAuthenticatedState: boolean | undefined) {
  const navigation = useNavigation<NativeStackNavigationProp<DiscoveryRoutes>>();
  const useCases = useUseCasesStore();
  const [isAuthenticated, setIsAuthenticated] = useState(initialAuthenticatedState);
  const [flags, setFlags] = useState<HomeFlags>();
  const [hasFailed, setHasFailed] = useState(false);
  // Undefined until an event comes after the latest question; then it holds what the newest event
  // said.
  const lastSignInEvent = useRef<boolean>(undefined);
  const isRunning = useRef(false);
  const checkAnnouncement = useAnnouncement(isAuthenticated);

  async function checkSignIn() {
    let isSignedIn: boolean;
    // Asks again only if an event contradicts the answer. With the answer false and an event true,
    // `true === !false` repeats the loop; with no event, or one that agrees, it ends. The ref is
    // cleared before the wait, so that older events don't count.
    do {
      lastSignInEvent.current = undefined;
      isSignedIn = await Authentication.isAuthenticated();
      // An event that came meanwhile may be newer, or the host's state before it had read the keychain.
    } while (lastSignInEvent.current === !isSignedIn);
    setIsAuthenticated(isSignedIn);
    checkAnnouncement();
    return isSignedIn;
  }

  async function load() {
    // Late flags that still come before the feed shows apply at once.
    const lateFlags: Partial<HomeFlags> = {};
    const [isSignedIn, fetchedFlags, experiment] = await Promise.all([
      checkSignIn(),
      fetchFlags(late => {
        Object.assign(lateFlags, late);
        // The spread keeps the other flags. While no full set exists, `current` is undefined and
        // stays so, because a few late flags must not pass for all of them.
        atNextVisit(() => setFlags(current => current && { ...current, ...lateFlags }));
      }),
      ExperimentsClient.getExperimentWithoutExposure(USE_CASES_EXPERIMENT, late =>
        atNextVisit(() => useCases.handleSetUseCasesEnabled(isExperimentEnabled(late))),
      ),
    ]);
    // The late callback above waits for the next visit, but this first answer applies at once,
    // before the use cases are set up.
    useCases.handleSetUseCasesEnabled(isExperimentEnabled(experiment));
    await setUpUseCases(useCases, isSignedIn);
    setFlags({ ...fetchedFlags, ...lateFlags });
  }

  function fail(error: unknown) {
    Logger.log('[HomeScreen] Set-up failed', error);
    setHasFailed(true);
  }

  const setUp = useStableCallback(() => {
    // A ref, not state: a second call before the next render must already see that a run is under
    // way.
    if (isRunning.current) return;
    isRunning.current = true;
    // Back to false first, so that another failure changes the value and the effect below runs
    // again.
    setHasFailed(false);
    load()
      .catch(fail)
      .finally(() => {
        isRunning.current = false;
      });
  });

  useEffect(() => {
    // Without the sign-in state the tab has nothing to show. Another screen on top of it goes on working.
    if (hasFailed && navigation.isFocused()) navigation.navigate('ErrorScreen', { retry: setUp });
  }, [hasFailed, navigation, setUp]);

  useEffect(() => {
    // Subscribed before `setUp` starts, so that the first check can notice an event that comes
    // while it waits.
    const unsubscribe = Authentication.subscribe(isSignedIn => {
      lastSignInEvent.current = isSignedIn;
      setIsAuthenticated(isSignedIn);
    });
    setUp();
    return unsubscribe;
  }, [setUp]);

  return { isAuthenticated, flags, hasFailed, retry: setUp };
}

async function fetchFlags(onLate: (flag: Partial<HomeFlags>) => void): Promise<HomeFlags> {
  const entries = HOME_FLAGS.map(async flag => {
    const { name, default: defaultValue }: FeatureFlagDefinition = FeatureFlags[flag];
    return [flag, await getFeatureFlag(name, defaultValue, isOn => onLate({ [flag]: isOn }))];
  });
  return Object.fromEntries(await Promise.all(entries));
}
