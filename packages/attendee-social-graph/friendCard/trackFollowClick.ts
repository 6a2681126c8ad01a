/*
 * Reports clicks on the buttons that follow, follow back or accept a person, as telemetry events
 * that share the category "People You May Know". A plain follow is logged a second time, to the
 * experiments client with its screen and surface, through `fireAndForget`, so the caller gets no
 * promise to wait for.
 */
import {
  AnalyticsAction,
  AnalyticsArea,
  AnalyticsCategory,
  AnalyticsObject,
  AnalyticsScreen,
  ExperimentsClient,
  fireAndForget,
  getStatsigMetadata,
} from 'attendee-common';
import { HEAP_EVENTS } from '../telemetry/heapEvents';
import { trackEvent } from '../telemetry/telemetry';

export const trackAcceptClick = () => track(HEAP_EVENTS.ACCEPT_FOLLOWER_REQUEST_CLICKED);

export const trackFollowBackClick = () => track(HEAP_EVENTS.FOLLOW_BACK_CLICKED);

export function trackFollowClick(isAuthenticated: boolean) {
  track(HEAP_EVENTS.FOLLOW_FRIEND_CLICKED);
  fireAndForget('Error logging friend follow click event: ', () =>
    ExperimentsClient.logEvent(
      AnalyticsCategory.ALL,
      AnalyticsArea.ALL,
      AnalyticsAction.CLICK,
      AnalyticsObject.FOLLOW_FRIEND,
      getStatsigMetadata({
        screen: AnalyticsScreen.FEED,
        isAuthenticated,
        bucketKey: 'people_you_may_know',
        customMetadata: { Surface: 'PeopleYouMayKnowMixedCarousel', SuggestionType: 'Friend' },
      }),
    ),
  );
}

/**
 * Callers above may use this constant because they read it on a click, after the module has
 * loaded.
 */
const track = (action: string) => trackEvent({ action, params: { category: 'People You May Know' } });
