/*
 * Connects the follow button of a suggested organizer with the host, the toast and the analytics.
 * `useFollowPress` does the following and gives the card its state and press handler. Only after a
 * success does it call back with the action taken, which is then tracked and confirmed; a failure
 * is just logged.
 */
import {
  AnalyticsAction,
  AnalyticsArea,
  AnalyticsCategory,
  AnalyticsObject,
  AnalyticsScreen,
  ExperimentsClient,
  type FollowAction,
  fireAndForget,
  getStatsigMetadata,
  Logger,
  useBottomToast,
  useFollowPress,
} from 'attendee-common';
import { SCRIPT_SIDE_MARKER, trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS, HOME_FEED_CATEGORY } from '../../telemetry/heapEvents';
import { PeopleYouMayKnowBucketKey } from '../model/bucketKeys';
import type { OrganizerProfileDTO } from '../model/profiles';
import { FollowOrganizerToast } from './FollowOrganizerToast';

/** Follows or unfollows, and confirms it with a toast. A failure only restores the button. */
export function useFollowSuggestedOrganizer(organizer: OrganizerProfileDTO, isAuthenticated: boolean) {
  const toast = useBottomToast();

  // Runs after the host has accepted the change, so a refused follow leaves neither an event nor a
  // toast.
  function confirm(action: FollowAction) {
    trackAction(action, isAuthenticated);
    toast.show({
      duration: 5000,
      // An empty picture URL becomes undefined, which the toast's optional `imageUrl` stands for.
      render: () => (
        <FollowOrganizerToast
          organizerName={organizer.name}
          imageUrl={organizer.profilePictureUrl || undefined}
          type={action === 'follow' ? 'followed' : 'unfollowed'}
        />
      ),
    });
  }

  return useFollowPress(organizer.id, {
    source: HOME_FEED_CATEGORY,
    onSuccess: confirm,
    onError: error => Logger.error('Error following organizer: ', error),
  });
}

/**
 * Sends the same action to two services. Each call has its own `fireAndForget`, so that trouble
 * with one doesn't keep the other from being told, and neither holds up the toast.
 */
function trackAction(action: FollowAction, isAuthenticated: boolean) {
  const isFollow = action === 'follow';
  fireAndForget('Error logging Heap event: ', () =>
    trackEvent({
      action: isFollow ? HEAP_EVENTS.FOLLOW_ORGANIZER_CLICK : HEAP_EVENTS.UNFOLLOW_ORGANIZER_CLICK,
      category: HEAP_SCREENS.FEED,
    }),
  );
  fireAndForget('Error logging Statsig event: ', () =>
    ExperimentsClient.logEvent(
      AnalyticsCategory.ALL,
      AnalyticsArea.ALL,
      AnalyticsAction.CLICK,
      isFollow ? AnalyticsObject.FOLLOW_ORGANIZER : AnalyticsObject.UNFOLLOW_ORGANIZER,
      getStatsigMetadata({
        screen: AnalyticsScreen.FEED,
        isAuthenticated,
        bucketKey: PeopleYouMayKnowBucketKey,
        customMetadata: {
          ...SCRIPT_SIDE_MARKER,
          Surface: 'PeopleYouMayKnowMixedCarousel',
          SuggestionType: 'Organizer',
        },
      }),
    ),
  );
}
