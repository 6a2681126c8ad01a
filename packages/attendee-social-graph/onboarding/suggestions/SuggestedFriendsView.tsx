/*
 * Shows the suggested friends after a sync, or the loading, error or empty page in their place.
 * The state from useOnboardingSuggestions feeds three things: chooseContent picks the page,
 * useSuggestionsTrace ends the interactivity trace for that page, and useOutcomeReport tells the
 * host and analytics how loading went. The list ends the trace from its own layout callback, so
 * that function is passed down to it. The route's display type decides whether finishing is
 * offered beside the list.
 */
import { LoadFailure, LoadingSpinner } from 'attendee-common';
import { Center } from 'pellucine';
import { useEffect, useEffectEvent, useRef } from 'react';
import { ContextKey, StorageContext } from '../../contactSync/StorageContext';
import { writeInBackground } from '../../contactSync/writeInBackground';
import { isSuggestion } from '../../data/relationships/getRelationships';
import { OnboardingDisplayType } from '../../permissions/OnboardingDisplayType';
import {
  broadcastSuggestionsFailedToLoad,
  broadcastSuggestionsLoaded,
} from '../../permissions/onboardingBroadcasts';
import { trackScreenView } from '../../telemetry/telemetry';
import { TTI_TRACES } from '../../telemetry/traces';
import { useDevTracing } from '../../telemetry/useDevTracing';
import { VIEWS } from '../../telemetry/views';
import { StepFooter } from '../stack/StepFooter';
import { useStepParams } from '../stack/useStepParams';
import { EmptyOnboardingSuggestions } from './EmptyOnboardingSuggestions';
import { FinishOnboardingButton } from './FinishOnboardingButton';
import { FollowAllButton } from './FollowAllButton';
import { SuggestionsList } from './SuggestionsList';
import { useOnboardingSuggestions } from './useOnboardingSuggestions';

type Suggestions = ReturnType<typeof useOnboardingSuggestions>;

export function SuggestedFriendsView() {
  const { displayType } = useStepParams();
  const state = useOnboardingSuggestions();
  const content = chooseContent(state);
  const stopTti = useSuggestionsTrace(content);
  useOutcomeReport(state, displayType);

  // The feed's banner about the sync has done its job.
  useEffect(() => {
    writeInBackground(StorageContext.remove(ContextKey.ContactBackgroundSyncStateKey));
  }, []);

  if (content === 'empty') return <EmptyOnboardingSuggestions />;
  if (content !== 'list') {
    return (
      <Center flex={1}>
        {content === 'error' ? <LoadFailure onRetry={state.retry} /> : <LoadingSpinner size="large" />}
      </Center>
    );
  }

  // Finishing belongs to the first run only, and there it waits until the user has followed
  // somebody from the list.
  const canFinish = displayType === OnboardingDisplayType.ONBOARDING && state.hasFollowedAnySuggestion;
  // Followed people stay in the list, so the count covers only those still to be followed: of 4
  // suggestions with 3 followed, 1 is left and the button goes away.
  const canFollowAll = state.suggestions.filter(({ relationship }) => isSuggestion(relationship)).length > 1;
  return (
    <>
      <SuggestionsList suggestions={state.suggestions} onFollowed={state.onFollowed} onLayout={stopTti} />
      {state.hasFailed && <LoadFailure onRetry={state.retry} />}
      {(canFinish || canFollowAll) && (
        <StepFooter>
          {canFinish && <FinishOnboardingButton />}
          {canFollowAll && <FollowAllButton onAllFollowed={state.onAllFollowed} />}
        </StepFooter>
      )}
    </>
  );
}

function chooseContent({
  suggestions,
  isLoading,
  hasFailed,
  hadPriorFollows,
  isLoadingFollowing,
}: Suggestions) {
  // Suggestions win over a failure or a reload. When a refetch fails with 4 people on screen, the
  // list stays and the caller adds the retry below it; the full error page is for a failure with
  // nothing to show.
  if (suggestions.length > 0) return 'list';
  if (hasFailed) return 'error';
  // Without suggestions, the follows decide between two different pages.
  if (isLoading || isLoadingFollowing) return 'spinner';
  // A user with earlier follows gets the list page even with 0 suggestions.
  return hadPriorFollows ? 'list' : 'empty';
}

/** Returns the function that ends the trace when the list has been laid out. */
function useSuggestionsTrace(content: ReturnType<typeof chooseContent>) {
  const { start, stopIfNeeded, abandonIfNeeded, stopStartup } = useDevTracing({
    traceInfo: TTI_TRACES.SUGGESTED_FRIENDS,
  });

  // This effect stands before the one below because effects run in order: the trace has to be
  // started before a first render with an error or an empty page can end it.
  useEffect(() => {
    start();
  }, [start]);

  useEffect(() => {
    // A failed load would distort the measurement, so its trace is abandoned and not stopped.
    if (content === 'error') abandonIfNeeded();
    // The list stops the trace from its layout, and a spinner isn't the end of loading. Only the
    // empty page, which has no list to call back, is completed here.
    if (content !== 'empty') return;
    stopIfNeeded();
    stopStartup();
  }, [content, stopIfNeeded, abandonIfNeeded, stopStartup]);

  return stopIfNeeded;
}

/** Tells the host of each change between loaded and failed; the screen view goes out with the first success. */
function useOutcomeReport(
  { suggestions, isLoading, hasFailed }: Suggestions,
  displayType?: OnboardingDisplayType,
) {
  // A ref survives the effect's reruns without causing a render, so a success after a later
  // failure doesn't send a second view.
  const hasTrackedView = useRef(false);

  // As an effect event, this reads the latest suggestions and display type without making them
  // dependencies of the effect below.
  const trackViewOnce = useEffectEvent(() => {
    if (hasTrackedView.current) return;
    hasTrackedView.current = true;
    trackScreenView({
      screen: suggestions.length > 0 ? VIEWS.ONBOARDING_CONTACTS_FOUND : VIEWS.ONBOARDING_CONTACTS_NOT_FOUND,
      customDimensions: { suggestedFriends: String(suggestions.length), originScreen: displayType },
    });
  });

  // Only the two flags trigger a report, so a change in the number of suggestions alone sends
  // nothing. A failed load followed by a successful retry gives one failed and one loaded
  // broadcast, and the screen view goes out with the second.
  useEffect(() => {
    if (isLoading) return;
    if (hasFailed) return broadcastSuggestionsFailedToLoad();
    trackViewOnce();
    broadcastSuggestionsLoaded();
  }, [isLoading, hasFailed]);
}
