import {
  AccountChangedError,
  AnalyticsAction,
  AnalyticsArea,
  AnalyticsCategory,
  AnalyticsObject,
  AnalyticsScreen,
  ExperimentsClient,
  fireAndForget,
  getStatsigMetadata,
  useBottomToast,
  useFollowOrganizer,
  useOneAtATime,
  whileSameAccount,
} from 'attendee-common';
import { SCRIPT_SIDE_MARKER, trackEvent } from '../../telemetry/analytics';
import { HEAP_EVENTS, HEAP_SCREENS, HOME_FEED_CATEGORY } from '../../telemetry/heapEvents';
import { PeopleYouMayKnowBucketKey } from '../model/bucketKeys';
import type { OrganizerProfileDTO } from '../model/profiles';
import { FollowOrganizerToast } from './FollowOrganizerToast';

/** Follows or unfollows, and confirms it with a toast. A failure only restores the button. */
export function useFollowSuggestedOrganizer(organizer: OrganizerProfileDTO, isAuthenticated: boolean) {
  const { isFollowing, toggleFollow } = useFollowOrganizer(organizer.id);
  const toast = useBottomToast();

  function confirm() {
    trackToggle(isFollowing, isAuthenticated);
    toast.show({
      duration: 5000,
      render: () => (
        <FollowOrganizerToast
          organizerName={organizer.name}
          imageUrl={organizer.profilePictureUrl || undefined}
          type={isFollowing ? 'unfollowed' : 'followed'}
        />
      ),
    });
  }

  const [toggle] = useOneAtATime(() =>
    whileSameAccount(toggleFollow(HOME_FEED_CATEGORY)).then(confirm, logFailure),
  );

  return { isFollowing, toggle };
}

function logFailure(error: unknown) {
  if (!(error instanceof AccountChangedError)) console.error('Error following organizer: ', error);
}

function trackToggle(wasFollowing: boolean, isAuthenticated: boolean) {
  fireAndForget('Error logging Heap event: ', () =>
    trackEvent({
      action: wasFollowing ? HEAP_EVENTS.UNFOLLOW_ORGANIZER_CLICK : HEAP_EVENTS.FOLLOW_ORGANIZER_CLICK,
      category: HEAP_SCREENS.FEED,
    }),
  );
  fireAndForget('Error logging Statsig event: ', () =>
    ExperimentsClient.logEvent(
      AnalyticsCategory.ALL,
      AnalyticsArea.ALL,
      AnalyticsAction.CLICK,
      wasFollowing ? AnalyticsObject.UNFOLLOW_ORGANIZER : AnalyticsObject.FOLLOW_ORGANIZER,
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
