/**
 * Builds the analytics events of the feature as plain objects and sends nothing itself. `PLACE` is
 * spread last into the params of each interaction and process event, so its keys would win over
 * equal ones.
 */
const PLACE = { pageArea: 'savedEvents', Screen: 'Saved' };

/** The analytics events of this feature, for `trackEvent`. */
export const Tracking = {
  Category: 'Saved',
  View: { SavedEvents: { name: 'Saved' } },
  Interaction: {
    NavigateToEvent: (eventId: string, numberFriendsGoing: number) => ({
      action: 'ViewEvent',
      params: { eventId, label: 'View Event', numberFriendsGoing: String(numberFriendsGoing), ...PLACE },
    }),
    Login: () => ({ action: 'LoginAttempt', params: { label: 'Sign in', ...PLACE } }),
    SeeIfFriendsAreGoingShown: (eventId: string) => ({
      action: 'SeeIfFriendsAreGoingShown',
      params: { eventId, ...PLACE },
    }),
  },
  Process: {
    // Takes the number expected before loading: 5 bookmarks give '5' here, and if 4 events arrive,
    // the success event carries '4'.
    LoadSavedEventsAttempt: (count: number) => ({
      action: 'LoadSavedEventsAttempt',
      params: { expectedSavedEventCount: String(count), ...PLACE },
    }),
    LoadSavedEventsSuccess: (count: number) => ({
      action: 'LoadSavedEventsSuccess',
      params: { savedEventCount: String(count), ...PLACE },
    }),
    LoadSavedEventsFailure: (errorMessage: string) => ({
      action: 'LoadSavedEventsFailure',
      params: { errorMessage, ...PLACE },
    }),
  },
};
